/*
 * Lays a grid over the field, marks the cells that shapes block, and leads armies around them.
 * survey() fills the grid, and the other methods only read it; until then nothing counts as
 * blocked. firstStep() gives just the next point to walk to, so it has to be asked again on the
 * way. It searches for a path only if the straight line is blocked.
 */
#include "battle/control/Obstacles.h"

#include <algorithm>
#include <cmath>
#include <glm/ext/matrix_transform.hpp>
#include <glm/geometric.hpp>
#include <glm/matrix.hpp>
#include <limits>
#include <queue>

#include "engine/node.h"
#include "engine/world/space.h"

namespace {

constexpr float size = 2;               // edge length of a cell
constexpr int columns = 60, rows = 66;  // the grid is centred on the field
constexpr float room = 1;               // free space that a general needs around him

glm::ivec2 placeOf(glm::vec3 point) {
  // Rounds down, not towards zero; otherwise x = -1 and x = 1 would share a cell. They get columns
  // 29 and 30. Points outside the field fall into the cells at its edge.
  const auto along = [](float at, int count) { return std::clamp(int(std::floor(at / size)) + count / 2, 0, count - 1); };
  return {along(point.x, columns), along(point.z, rows)};
}
int cellAt(glm::ivec2 place) { return place.y * columns + place.x; }
int cellOf(glm::vec3 point) { return cellAt(placeOf(point)); }
glm::vec3 middleOf(int cell) {
  return {(float(cell % columns - columns / 2) + 0.5f) * size, 0, (float(cell / columns - rows / 2) + 0.5f) * size};
}

// Returns the grid cells that armies can't enter because of this shape: the cells that it covers, and cells closer to it than
// `room`. Pictures don't block cells, nor do shapes that armies can walk under or over.
std::vector<int> cellsUnder(world::Shape& shape) {
  using enum world::Shape::Form;
  const auto form = shape.settings().form;
  auto extent = shape.settings().size;
  auto toWorld = shape.node().toWorld();
  if (form == Figure) {  // uses the box around the figure
    const auto [min, max] = shape.boundsIn(shape.node());
    extent = max - min;
    toWorld = glm::translate(toWorld, {(min.x + max.x) / 2, min.y, (min.z + max.z) / 2});
  }
  // Takes the shape's origin as its lowest point, which is why a figure's matrix was moved to the
  // base of its box.
  const float bottom = toWorld[3].y, top = bottom + extent.y * glm::length(glm::vec3(toWorld[1]));
  if (form == Ground || form == Picture || bottom > 2 || top < 0.7f) return {};

  const glm::vec2 scale(glm::length(glm::vec3(toWorld[0])), glm::length(glm::vec3(toWorld[2])));
  if (scale.x <= 0 || scale.y <= 0) return {};
  // The test below is done in the shape's own units, so `room` is converted: at scale 2 it adds
  // only 0.5 on each side.
  const auto half = glm::vec2(extent.x, extent.z) / 2.f + room / scale;
  // Radius of a circle around the widened footprint, so the scanned cells suffice however the
  // shape is turned about the vertical axis.
  const auto reach = glm::vec3(glm::length(half * scale));
  const auto toShape = glm::inverse(toWorld);
  const glm::vec3 middle = toWorld[3];
  const auto first = placeOf(middle - reach), last = placeOf(middle + reach);
  std::vector<int> cells;
  for (int row = first.y; row <= last.y; ++row)
    for (int column = first.x; column <= last.x; ++column) {
      auto at = middleOf(cellAt({column, row}));
      at.y = bottom;
      const glm::vec3 there = toShape * glm::vec4(at, 1);
      const auto part = glm::abs(glm::vec2(there.x, there.z)) / half;
      // A value of 1 is the widened edge. The larger part tests a rectangle, the length an
      // ellipse.
      if (form == Box || form == Roof || form == Figure ? std::max(part.x, part.y) < 1 : glm::length(part) < 1)
        cells.push_back(cellAt({column, row}));
    }
  return cells;
}

}  // namespace

void Obstacles::survey() {
  blocked_.assign(std::size_t(columns * rows), false);
  for (auto* shape : world::space().shapes)
    for (const int cell : cellsUnder(*shape)) blocked_[std::size_t(cell)] = true;
}

bool Obstacles::isBlocked(glm::vec3 point) const { return !blocked_.empty() && blocked_[std::size_t(cellOf(point))]; }

bool Obstacles::isClear(glm::vec3 from, glm::vec3 to) const {
  // Samples lie at most 0.25 apart. A distance of 1 gives 5 steps of 0.2. The start itself isn't
  // tested.
  const int steps = int(glm::distance(from, to) / (size / 8)) + 1;
  for (int i = 1; i <= steps; ++i)
    if (isBlocked(glm::mix(from, to, float(i) / float(steps)))) return false;
  return true;
}

glm::vec3 Obstacles::nearestFree(glm::vec3 point) const {
  // Checked separately, because a point outside would be judged by the nearest cell at the edge
  // and could pass as free.
  const bool outside = std::abs(point.x) > columns * size / 2 || std::abs(point.z) > rows * size / 2;
  if (blocked_.empty() || (!outside && !isBlocked(point))) return point;
  auto nearest = point;
  float best = std::numeric_limits<float>::infinity();
  for (int cell = 0; cell < columns * rows; ++cell) {
    const auto middle = middleOf(cell);
    const float away = glm::distance(middle, {point.x, 0, point.z});
    if (blocked_[std::size_t(cell)] || away >= best) continue;
    nearest = {middle.x, point.y, middle.z};
    best = away;
  }
  return nearest;
}

glm::vec3 Obstacles::firstStep(glm::vec3 from, glm::vec3 to) const {
  if (blocked_.empty()) return to;
  if (isBlocked(from)) return nearestFree(from);
  if (isClear(from, to)) return to;
  const auto cells = findPath(cellOf(from), cellOf(nearestFree(to)));
  // The path runs from the goal back to the start, so the first cell in clear view is the farthest
  // one, and the army cuts across the bends before it.
  const auto corner = std::ranges::find_if(cells, [&](int cell) { return isClear(from, middleOf(cell)); });
  // If no cell is in view, the army goes to the middle of its own cell first. An empty path means
  // that there is none or that the goal is in the same cell, and then it heads straight for `to`.
  return corner != cells.end() ? middleOf(*corner) : cells.empty() ? to : middleOf(cellOf(from));
}

std::vector<int> Obstacles::findPath(int from, int to) const {
  struct Open {
    float guess;  // estimated length of the whole path
    int cell;
    // Reversed, because the queue puts the largest element on top and the shortest guess is needed
    // there.
    bool operator<(const Open& other) const { return guess > other.guess; }
  };
  const auto beeline = [](int a, int b) { return glm::distance(middleOf(a), middleOf(b)); };
  std::vector<float> walked(blocked_.size(), std::numeric_limits<float>::infinity());
  std::vector<int> before(blocked_.size(), -1);
  std::priority_queue<Open> open;
  walked[std::size_t(from)] = 0;
  open.push({beeline(from, to), from});
  // The goal stays in the queue when it is reached, so an empty queue afterwards means that there
  // is no path.
  while (!open.empty() && open.top().cell != to) {
    const int here = open.top().cell;
    open.pop();
    for (int row = std::max(here / columns - 1, 0); row <= std::min(here / columns + 1, rows - 1); ++row)
      for (int column = std::max(here % columns - 1, 0); column <= std::min(here % columns + 1, columns - 1); ++column) {
        const int next = cellAt({column, row});
        const float length = walked[std::size_t(here)] + beeline(here, next);
        // A diagonal step needs both cells beside it to be free. For a straight step these two are
        // just `here` and `next`.
        const bool cutsCorner =
            blocked_[std::size_t(cellAt({column, here / columns}))] || blocked_[std::size_t(cellAt({here % columns, row}))];
        if (blocked_[std::size_t(next)] || cutsCorner || length >= walked[std::size_t(next)]) continue;
        walked[std::size_t(next)] = length;
        before[std::size_t(next)] = here;
        open.push({length + beeline(next, to), next});
      }
  }
  std::vector<int> cells;
  if (!open.empty())
    for (int cell = to; cell != from; cell = before[std::size_t(cell)]) cells.push_back(cell);
  return cells;
}
