#pragma once
// Draws the shapes of a UI element. Coordinates are in points (display().scale() returns the pixels per point), from the lower
// left corner of the element's rectangle.
#include <glm/vec2.hpp>

#include "engine/painter.h"

namespace ui {

enum class Effect { None, Gray, Bright };

struct Box {
  glm::vec2 min, max;
  glm::vec2 size() const { return max - min; }
};

class Brush {
public:
  Painter& painter;
  // In screen pixels: `origin` is the object's lower left corner. `right` and `up` are vectors with the length of one UI
  // point, along the object's edges.
  glm::vec2 origin, right, up;
  glm::vec2 size;  // size of the object, in points
  float alpha = 1;
  Effect effect = Effect::None;
  float strength = 1;

  glm::vec2 pixel(glm::vec2 point) const { return origin + right * point.x + up * point.y; }
  bool upright() const { return right.y == 0 && up.x == 0 && right.x > 0 && up.y > 0; }
  float scale() const;  // pixels per point

  Color shaded(Color color) const;

  // Draws a box, filled with `part` of the texture: (0, 0) is the texture's top left corner, (1, 1) its bottom right corner.
  void box(const Box& place, Color color, const Texture* texture = nullptr, const Box& part = {{0, 0}, {1, 1}}) const;
  // Draws a triangle fan: each triangle has its corners at `middle` and at two successive `corners`. The texture is placed so
  // that its `part` would fill the box `place`.
  void fan(glm::vec2 middle, std::span<const glm::vec2> corners, Color color, const Texture* texture, const Box& place,
           const Box& part) const;
};

Color withEffect(Color color, Effect effect, float strength);

}  // namespace ui
