#pragma once
// A painter for one interface object: in points, from the lower left corner of the object's rectangle, with the opacity,
// place and effect that the object has.
#include <glm/mat4x4.hpp>
#include <glm/vec2.hpp>

#include "engine/painter.h"
#include "engine/sprite.h"

namespace ui {

enum class Effect;

class Brush {
public:
  Painter& painter;
  glm::mat4 toPixels;  // of the object's rectangle
  glm::vec2 size;      // of the object's rectangle
  float alpha = 1;
  Effect effect;
  float strength;

  // `part` of the texture: 0..1 from its lower left corner.
  struct Box {
    glm::vec2 min, max;
  };
  void box(Box place, Color color, const Texture* texture = nullptr, Box part = {{0, 0}, {1, 1}});
  void triangles(std::span<const Vertex> pointsVertices, const Texture* texture, std::span<const int> indices);
};

}  // namespace ui
