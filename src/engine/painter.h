#pragma once
// Draws triangles and textures into a window or into memory. Positions are in pixels from the bottom left.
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
  glm::vec2 at;  // position in pixels
  Color color;
  glm::vec2 texture{0};  // 0..1, from the texture's top left
};

class Painter {
public:
  explicit Painter(SDL_Renderer& renderer);
  ~Painter();

  glm::ivec2 size() const;
  void clear(Color color);  // begins a frame with this background colour
  // Ends the frame and draws it. Without a GPU, draws only the areas that have changed since the previous frame. Set `lost` to
  // true if the previous frame no longer exists; then everything is drawn.
  void finish(bool lost = false);

  // Draws triangles. Each has three `indices`, which select its corners in `vertices`. Without a texture, only the colours are
  // drawn.
  void triangles(std::span<const Vertex> vertices, std::span<const int> indices, const Texture* texture = nullptr);
  // Draws quadrilaterals. Each has four corners, which are given in order around the shape.
  void quads(std::span<const Vertex> corners, const Texture* texture = nullptr);
  void line(glm::vec2 from, glm::vec2 to, Color color, float width = 1);

  // Returns the number that OpenGL has given to the texture, or 0 if the texture isn't loaded yet. Only for use with a GPU.
  unsigned numberOnGpu(const Texture& texture);

  void clip(std::optional<PixelArea> area);  // limits drawing to this area; std::nullopt removes the limit

private:
  struct Copy;
  struct Frame;

  SDL_Renderer& renderer_;
  std::unique_ptr<Frame> frame_;
  std::vector<int> quadIndices_;

  std::shared_ptr<Copy> copyOf(const Texture& texture);
  void draw(const PixelArea& area);  // `area` is in pixels from the top left
};
