#pragma once
// A colour with 8 bits per channel.
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

struct Color {
  std::uint8_t r = 255, g = 255, b = 255, a = 255;

  static const Color white, black, clear;

  static std::optional<Color> parse(std::string_view hex);  // "RRGGBB" or "RRGGBBAA", with or without "#"; also "White"
  std::string hex() const;                                  // "RRGGBBAA"

  Color withAlpha(float alpha) const;  // `alpha` is from 0 to 1
  Color mixed(Color other, float part) const;
  Color operator*(Color other) const;  // multiplies each channel; white changes nothing
  bool operator==(const Color&) const = default;
};

inline constexpr Color Color::white{255, 255, 255, 255}, Color::black{0, 0, 0, 255}, Color::clear{255, 255, 255, 0};
