#pragma once
// Divides an image into tiles, and marks some of them, for example the tiles that have to be redrawn.
#include <algorithm>
#include <glm/common.hpp>
#include <glm/vec2.hpp>
#include <vector>

class Tiles {
public:
  struct Area {
    glm::ivec2 min, max;  // in pixels; `max` is excluded
  };

  Tiles() = default;
  explicit Tiles(glm::ivec2 picture, bool all = false)
      : picture_(picture), count_((picture + size - 1) / size), marked_(std::size_t(count_.x * count_.y), all) {}

  void add(glm::vec2 min, glm::vec2 max) {  // marks the tiles in this area; positions outside the image are clamped to its edge
    const glm::ivec2 from = glm::ivec2(glm::clamp(min, glm::vec2(0), glm::vec2(picture_))) / size;
    const glm::ivec2 to = glm::min(glm::ivec2(glm::clamp(max, glm::vec2(0), glm::vec2(picture_))) / size, count_ - 1);
    for (int y = from.y; y <= to.y; ++y)
      for (int x = from.x; x <= to.x; ++x) marked_[std::size_t(y * count_.x + x)] = true;
  }
  void add(const Tiles& other) {  // `other` must belong to an image of the same size
    for (std::size_t i = 0; i < other.marked_.size(); ++i) marked_[i] = marked_[i] || other.marked_[i];
  }

  std::vector<Area> areas() const {  // returns the marked tiles; neighbouring tiles in a row become one area
    std::vector<Area> areas;
    for (int y = 0; y < count_.y; ++y)
      for (int x = 0; x < count_.x; ++x) {
        if (!marked_[std::size_t(y * count_.x + x)]) continue;
        const glm::ivec2 min = glm::ivec2(x, y) * size, max = glm::min(min + size, picture_);
        if (!areas.empty() && areas.back().min.y == min.y && areas.back().max.x == min.x) areas.back().max = max;
        else areas.push_back({min, max});
      }
    return areas;
  }

private:
  static constexpr glm::ivec2 size{64, 48};
  glm::ivec2 picture_{0}, count_{0};
  std::vector<bool> marked_;
};
