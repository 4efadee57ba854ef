#pragma once
// Position and size of a UI node, in points (units that are scaled to the screen). The anchors are positions in
// the parent's rectangle, the pivot is a position in the node's own rectangle: (0, 0) is the lower left corner, (1, 1) the upper
// right corner.
#include <glm/vec2.hpp>

struct Rect {
  glm::vec2 anchorMin{0.5f, 0.5f}, anchorMax{0.5f, 0.5f}, pivot{0.5f, 0.5f};
  glm::vec2 anchoredPosition{0, 0};  // offset of the pivot from the parent's point anchorMin + (anchorMax - anchorMin) * pivot
  glm::vec2 sizeDelta{100, 100};     // the size minus the distance between the anchors

  glm::vec2 sizeIn(glm::vec2 parent) const { return parent * (anchorMax - anchorMin) + sizeDelta; }
  // Returns the position of the pivot, relative to the parent's pivot.
  glm::vec2 positionIn(glm::vec2 parent, glm::vec2 parentPivot) const {
    return parent * (anchorMin + (anchorMax - anchorMin) * pivot - parentPivot) + anchoredPosition;
  }

  static Rect fill() { return {.anchorMin = {0, 0}, .anchorMax = {1, 1}, .sizeDelta = {0, 0}}; }
  bool operator==(const Rect&) const = default;
};
