#include "engine/blend.h"

#include <algorithm>
#include <cstring>

namespace {

// Number of pixels that are blended in one operation, which is faster than blending them one by one.
constexpr int group = 2;
using Bytes = std::uint8_t __attribute__((ext_vector_type(4 * group)));
using Channels = std::uint16_t __attribute__((ext_vector_type(4 * group)));

Channels read(const Color* pixels) {
  Bytes bytes;
  std::memcpy(&bytes, pixels, sizeof bytes);
  return __builtin_convertvector(bytes, Channels);
}

void write(Color* pixels, Channels channels) {
  const Bytes bytes = __builtin_convertvector(channels, Bytes);
  std::memcpy(pixels, &bytes, sizeof bytes);
}

Channels all(Color color) {
  const Color pixels[group]{color, color};
  return read(pixels);
}

Channels by255(Channels product) {  // divides by 255 and rounds
  product += 128;
  return (product + (product >> 8)) >> 8;
}

Channels alphas(Channels of) { return __builtin_shufflevector(of, of, 3, 3, 3, 3, 7, 7, 7, 7); }

Channels mixed(Channels below, Channels above, Channels alpha) { return by255(above * alpha + below * (255 - alpha)); }

bool clear(const Color* pixels) { return (pixels[0].a | pixels[1].a) == 0; }

// Blends a row in groups of pixels. If the last group isn't complete, its pixels are copied into a buffer with room for a whole
// group.
template <class Mix>
void inGroups(Color* to, int count, const Color* from, const Mix& mix) {
  int at = 0;
  for (; at + group <= count; at += group) mix(to + at, from + at);
  if (at == count) return;
  Color below[group]{}, above[group]{};
  std::copy(to + at, to + count, below);
  std::copy(from + at, from + count, above);
  mix(below, above);
  std::copy(below, below + (count - at), to + at);
}

}  // namespace

void blendRow(Color* to, int count, Color color) {
  if (color.a == 255) {
    std::fill_n(to, count, color);
    return;
  }
  const Channels above = all(color.withAlpha(1)), alpha = all({color.a, color.a, color.a, color.a});
  inGroups(to, count, to, [&](Color* pixels, const Color*) { write(pixels, mixed(read(pixels), above, alpha)); });
}

void blendRow(Color* to, int count, const Color* from, Color tint) {
  const Channels solid = all({0, 0, 0, 255});
  if (tint == Color::white)
    return inGroups(to, count, from, [&](Color* pixels, const Color* source) {
      if (clear(source)) return;
      const Channels above = read(source);
      write(pixels, mixed(read(pixels), above | solid, alphas(above)));
    });
  const Channels tints = all(tint);
  inGroups(to, count, from, [&](Color* pixels, const Color* source) {
    if (clear(source)) return;
    const Channels above = by255(read(source) * tints);
    write(pixels, mixed(read(pixels), above | solid, alphas(above)));
  });
}
