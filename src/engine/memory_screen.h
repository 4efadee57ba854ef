#pragma once
// Draws into memory if the game has no GPU or no window. Copies most shapes directly from the textures' pixels, which is ten
// times as fast as drawing them with SDL. Only triangles, and shapes for which draw() returns false, are drawn with SDL.
#include <SDL.h>

#include <glm/vec2.hpp>
#include <span>
#include <vector>

#include "engine/owned.h"
#include "engine/painter.h"
#include "engine/scaled_sprites.h"
#include "engine/tiles.h"

class MemoryScreen {
public:
  explicit MemoryScreen(glm::ivec2 size);
  ~MemoryScreen();
  MemoryScreen(const MemoryScreen&) = delete;

  static MemoryScreen* current();  // null if the game draws with a GPU

  SDL_Surface& surface() const { return *surface_; }
  SDL_Renderer& renderer() const { return *renderer_; }  // draws into surface(); call SDL_RenderFlush() after each use

  struct Source {
    const Color* pixels;
    glm::ivec2 size;
    std::uint64_t version;
    bool opaque;
  };
  void fill(const SDL_Rect& area, Color color);
  // Draws a shape with four corners, which are given in order around the shape. Returns false if SDL must draw the shape, for
  // example because its colour changes from left to right.
  bool draw(std::span<const Vertex> corners, const Source* source, const SDL_Rect& clip);

  std::vector<Tiles::Area> renewed;  // areas that were redrawn in the latest frame
  ScaledSprites scaled;

private:
  Owned<SDL_Surface, SDL_FreeSurface> surface_;
  Owned<SDL_Renderer, SDL_DestroyRenderer> renderer_;

  std::vector<Color> row_;

  bool drawRotated(std::span<const Vertex> corners, const Source* source, const SDL_Rect& clip);
  Color* at(int x, int y) const;
};
