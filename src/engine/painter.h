#pragma once
// Draws triangles and textures on a window or a surface in memory. Its pixels have their origin at the bottom left.
#include <glm/vec2.hpp>
#include <memory>
#include <optional>
#include <span>
#include <vector>

#include "engine/color.h"
#include "engine/pixel_area.h"
#include "engine/texture.h"

struct SDL_Renderer;

struct Vertex {
  glm::vec2 at;  // pixels
  Color color;
  glm::vec2 texture{0};  // 0..1, from the texture's top left
};

class Painter {
public:
  explicit Painter(SDL_Renderer& renderer);
  ~Painter();

  glm::ivec2 size() const;
  void clear(Color color);  // begins a picture
  // Ends it, and brings it to the renderer. Where no graphics chip draws, only what differs from the last one is drawn,
  // unless that is lost.
  void finish(bool lost = false);

  // Three indices a triangle. Without a texture: the plain colours.
  void triangles(std::span<const Vertex> vertices, std::span<const int> indices, const Texture* texture = nullptr);
  void quads(std::span<const Vertex> corners, const Texture* texture = nullptr);  // four corners each, in order around
  void line(glm::vec2 from, glm::vec2 to, Color color, float width = 1);

  void clip(std::optional<PixelArea> area);  // everything is drawn only inside; none lifts it

private:
  struct Copy;
  struct Picture;

  SDL_Renderer& renderer_;
  std::unique_ptr<Picture> picture_;
  std::vector<int> quadIndices_;

  std::shared_ptr<Copy> copyOf(const Texture& texture);
  void draw(const PixelArea& area);  // from the top left
};
