/*
 * Reads, prints and blends colours channel by channel. The arithmetic runs in int or float, and
 * its result is rounded back to the 8 bits of a channel.
 */
#include "engine/color.h"

#include <fmt/format.h>

#include <algorithm>
#include <charconv>

namespace {

// Adding 127 before the division rounds to the nearest value: 128 * 128 gives 64, and 255 * x
// gives exactly x.
std::uint8_t scaled(int value, int by) { return std::uint8_t((value * by + 127) / 255); }

std::uint8_t between(std::uint8_t from, std::uint8_t to, float part) {
  return std::uint8_t(float(from) + float(int(to) - int(from)) * part + 0.5f);
}

}  // namespace

std::optional<Color> Color::parse(std::string_view hex) {
  if (hex == "White") return white;
  if (hex.starts_with('#')) hex.remove_prefix(1);
  std::uint32_t value = 0;
  const auto [end, error] = std::from_chars(hex.data(), hex.data() + hex.size(), value, 16);
  if (error != std::errc() || end != hex.data() + hex.size()) return {};
  // Six digits get full alpha: FF8000 becomes FF8000FF.
  if (hex.size() == 6) value = value << 8 | 0xff;
  else if (hex.size() != 8) return {};
  return Color{std::uint8_t(value >> 24), std::uint8_t(value >> 16), std::uint8_t(value >> 8), std::uint8_t(value)};
}

std::string Color::hex() const { return fmt::format("{:02X}{:02X}{:02X}{:02X}", r, g, b, a); }

Color Color::withAlpha(float alpha) const {
  // The comparison is false for NaN too, which therefore gives 0 and doesn't reach the cast.
  return {r, g, b, alpha > 0 ? std::uint8_t(std::min(alpha, 1.0f) * 255 + 0.5f) : std::uint8_t(0)};
}

Color Color::mixed(Color other, float part) const {
  part = part > 0 ? std::min(part, 1.0f) : 0;
  return {between(r, other.r, part), between(g, other.g, part), between(b, other.b, part), between(a, other.a, part)};
}

Color Color::operator*(Color other) const {
  return {scaled(r, other.r), scaled(g, other.g), scaled(b, other.b), scaled(a, other.a)};
}
