#pragma once
// A picture in memory, where there is no graphics chip. Rectangles, most of what is shown, are drawn here straight from the
// textures' pixels, in a tenth of the time that SDL takes; it draws the rest.
#include <SDL.h>

#include <glm/vec2.hpp>
#include <memory>
#include <span>
#include <vector>

#include "engine/painter.h"
#include "engine/scaled_sprites.h"
#include "engine/tiles.h"

class MemoryScreen {
public:
  explicit MemoryScreen(glm::ivec2 size);
  ~MemoryScreen();
  MemoryScreen(const MemoryScreen&) = delete;

  static MemoryScreen* present();  // none where a graphics chip draws

  SDL_Surface& picture() const { return *surface_; }
  SDL_Renderer& renderer() const { return *renderer_; }  // draws on the same picture; to be flushed at once

  struct Source {
    const Color* pixels;
    glm::ivec2 size;
    std::uint64_t version;
    bool opaque;
  };
  void fill(const SDL_Rect& area, Color color);
  // Four corners in order around, the lower left one first. False if they are no rectangle, or fade from side to side.
  bool draw(std::span<const Vertex> corners, const Source* source, const SDL_Rect& clip);

  std::vector<Tiles::Area> renewed;  // by the last picture
  ScaledSprites scaled;

private:
  template <class T, void (*release)(T*)>
  struct Release {
    void operator()(T* object) const { release(object); }
  };
  std::unique_ptr<SDL_Surface, Release<SDL_Surface, SDL_FreeSurface>> surface_;
  std::unique_ptr<SDL_Renderer, Release<SDL_Renderer, SDL_DestroyRenderer>> renderer_;

  std::vector<Color> row_;

  bool drawAslant(std::span<const Vertex> corners, const Source* source, const SDL_Rect& clip);
  Color* at(int x, int y) const;
};
