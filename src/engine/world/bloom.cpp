/*
 * Adds a glow around bright pixels in three steps: it collects their light in a coarse grid of
 * cells, blurs the grid, and adds it to the pixels with smooth transitions between the cells. In
 * each step, the calls made by inParallel() write to separate rows, so they need no locks.
 */
#include "engine/world/bloom.h"

#include <algorithm>
#include <glm/common.hpp>
#include <glm/vec3.hpp>
#include <utility>
#include <vector>

#include "engine/parallel.h"
#include "engine/texture.h"

namespace world {

namespace {

constexpr int cell = Bloom::cell;

struct Glow {
  glm::ivec2 size;
  std::vector<glm::vec3> cells = std::vector<glm::vec3>(std::size_t(size.x) * std::size_t(size.y));

  glm::vec3& at(int x, int y) {
    return cells[std::size_t(std::clamp(y, 0, size.y - 1)) * std::size_t(size.x) + std::size_t(std::clamp(x, 0, size.x - 1))];
  }

  void blur(glm::ivec2 along) {
    constexpr int reach = Bloom::reach;
    // The sums need the values from before the blur, which the loop below overwrites.
    Glow before = *this;
    inParallel(size.y, [&](int y) {
      for (int x = 0; x < size.x; ++x) {
        glm::vec3 sum(0);
        for (int i = -reach; i <= reach; ++i) sum += before.at(x + i * along.x, y + i * along.y);
        at(x, y) = sum / float(2 * reach + 1);
      }
    });
  }
};

// Converts to fixed-point numbers (256 is 1.0), because integers are faster to add.
glm::ivec3 fine(glm::vec3 light) { return glm::ivec3(light * 256.f); }
std::uint8_t brighter(std::uint8_t value, int light) { return std::uint8_t(std::min(value + (light >> 8), 255)); }

}  // namespace

void Bloom::addGlow(Texture& image) {
  const glm::ivec2 size = image.size();
  Color* const pixels = image.edit().data();
  // Rounds up, so that 20 pixels get 3 cells, the last of them only partly filled.
  Glow light{(size + cell - 1) / cell};
  inParallel(light.size.y, [&](int row) {
    constexpr int step = 2;  // reads only every second row and column, to save time
    for (int y = row * cell; y < std::min(size.y, (row + 1) * cell); y += step)
      for (int x = 0; x < size.x; x += step) {
        const Color& pixel = pixels[y * size.x + x];
        const float above = float(std::max({pixel.r, pixel.g, pixel.b})) - bright;
        if (above > 0)
          light.at(x / cell, row) += glm::vec3(pixel.r, pixel.g, pixel.b) * (above / 255 * step * step / (cell * cell));
      }
  });
  for (int i = 0; i < 2; ++i) {  // blurring twice makes the glow round
    light.blur({1, 0});
    light.blur({0, 1});
  }
  inParallel(light.size.y, [&](int row) {
    for (int y = row * cell; y < std::min(size.y, (row + 1) * cell); ++y) {
      // Distance from the middle of the cell. In the first row of a cell it is 0.5 / 8 - 0.5 =
      // -0.44, so 44 % of the light comes from the previous row of cells.
      const float down = (float(y % cell) + 0.5f) / cell - 0.5f;
      const int next = down < 0 ? row - 1 : row + 1;
      const auto across = [&](int x) { return fine(glm::mix(light.at(x, row), light.at(x, next), std::abs(down)) * strength); };
      // Interpolates from the middle of one cell to the middle of the next.
      glm::ivec3 from = across(0);
      // Begins half a cell before the image. From there to the middle of the first cell, both ends
      // are across(0), so the light is constant and the pixels below 0 can be skipped without
      // advancing `added`.
      for (int x = -cell / 2; x < size.x; x += cell) {
        const glm::ivec3 to = across((x + cell) / cell), step = (to - from) / cell;
        glm::ivec3 added = std::exchange(from, to);
        if (added == glm::ivec3(0) && to == added) continue;
        for (int i = std::max(x, 0); i < std::min(x + cell, size.x); ++i, added += step) {
          Color& pixel = pixels[y * size.x + i];
          pixel = {brighter(pixel.r, added.r), brighter(pixel.g, added.g), brighter(pixel.b, added.b), pixel.a};
        }
      }
    }
  });
}

}  // namespace world
