#pragma once
// Draws triangles, textures and texts on a window or a surface in memory. Its pixels have their origin at the bottom left.
#include <glm/mat4x4.hpp>
#include <glm/vec2.hpp>
#include <memory>
#include <optional>
#include <span>

#include "engine/color.h"
#include "engine/texture.h"

struct SDL_Renderer;

struct Vertex {
  glm::vec2 at;          // pixels
  Color color;
  glm::vec2 texture{0};  // 0..1, from the texture's top left
};

struct PixelArea {
  glm::vec2 min, max;
  bool contains(glm::vec2 point) const {
    return point.x >= min.x && point.y >= min.y && point.x < max.x && point.y < max.y;
  }
  PixelArea within(const PixelArea& other) const;
  bool empty() const { return min.x >= max.x || min.y >= max.y; }
};

class Painter {
public:
  explicit Painter(SDL_Renderer& renderer) : renderer_(renderer) {}

  glm::ivec2 size() const;
  void clear(Color color);

  // Three vertices or indices a triangle; without indices in order. No texture: the plain colours.
  void triangles(std::span<const Vertex> vertices, const Texture* texture = nullptr, std::span<const int> indices = {});
  void quad(const Vertex (&corners)[4], const Texture* texture = nullptr);  // in order around
  void line(glm::vec2 from, glm::vec2 to, Color color, float width = 1);

  // Everything is drawn only inside; none lifts it.
  void clip(std::optional<PixelArea> area);

private:
  SDL_Renderer& renderer_;
};
