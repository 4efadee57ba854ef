#pragma once
// Draws an interface object at its place on the screen, with its opacity and effect. Coordinates are points from the lower left
// corner of the object's rectangle.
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
  // In pixels: `origin` is the object's lower left corner on the screen. `right` and `up` are the vectors that lead from one
  // interface point to the next.
  glm::vec2 origin, right, up;
  glm::vec2 size;  // size of the object, in points
  float alpha = 1;
  Effect effect = Effect::None;
  float strength = 1;

  glm::vec2 pixel(glm::vec2 point) const { return origin + right * point.x + up * point.y; }
  bool upright() const { return right.y == 0 && up.x == 0 && right.x > 0 && up.y > 0; }
  float scale() const;  // pixels per point

  Color shaded(Color color) const;

  // Draws a box, with `part` of a texture (0..1 from its top left). An upright box is aligned to whole pixels.
  void box(const Box& place, Color color, const Texture* texture = nullptr, const Box& part = {{0, 0}, {1, 1}}) const;
  // Draws a polygon around a middle point. The corners are in order around the polygon. The texture is placed so that
  // its `part` fills the box `place`.
  void fan(glm::vec2 middle, std::span<const glm::vec2> corners, Color color, const Texture* texture, const Box& place,
           const Box& part) const;
};

Color withEffect(Color color, Effect effect, float strength);

}  // namespace ui
