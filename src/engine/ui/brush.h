#pragma once
// Draws one interface object: in points from the lower left corner of its rectangle, in its place on the screen, with the
// opacity and the effect that it has.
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
  glm::vec2 origin, right, up;  // pixels: of the lower left corner, and one point to the right and up from there
  glm::vec2 size;               // of the object, in points
  float alpha = 1;
  Effect effect = Effect::None;
  float strength = 1;

  glm::vec2 pixel(glm::vec2 point) const { return origin + right * point.x + up * point.y; }
  bool upright() const { return right.y == 0 && up.x == 0 && right.x > 0 && up.y > 0; }
  float scale() const;  // pixels for each point

  Color shaded(Color color) const;

  // `part` of a texture: 0..1 from its top left. An upright box fills whole pixels.
  void box(const Box& place, Color color, const Texture* texture = nullptr, const Box& part = {{0, 0}, {1, 1}}) const;
  // A shape around a middle, its corners in order.
  void fan(glm::vec2 middle, std::span<const glm::vec2> corners, Color color, const Texture* texture, const Box& place,
           const Box& part) const;
};

Color withEffect(Color color, Effect effect, float strength);

}  // namespace ui
