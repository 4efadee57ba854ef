#pragma once
// The screen, and how its pixels relate to the points of the UI.
//
// Positions in pixels are measured from the bottom left. The UI is designed for 1280 x 720 points. It is scaled so that at least
// these points fit between the side bars; the rest of the screen adds points in one direction. World positions of UI nodes are in
// points: (0, 0) is the middle of the UI, and y points up.
#include <functional>
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>

#include "engine/pixel_area.h"
#include "engine/signal.h"

class Painter;
namespace world {
class GpuRenderer;
}

class Display {
public:
  static constexpr glm::vec2 designSize{1280, 720};

  glm::ivec2 pixels() const { return pixels_; }
  void resize(glm::ivec2 pixels);
  Signal<> resized;

  // Keeps the UI away from the left and right edges of the screen, for example to leave room for a notch. `left` and
  // `right` are in 1/1280 of the screen's width.
  void setSideBars(float left, float right);

  PixelArea area() const;  // part of the screen that the UI covers
  float scale() const;     // pixels per point
  glm::vec2 size() const;  // size of the UI, in points
  glm::vec2 toPixels(glm::vec3 interfaceWorld) const;
  glm::vec3 toWorld(glm::vec2 pixels) const;

  // Draws the game world on the whole screen, before the UI is drawn. Empty if there is no world.
  std::function<void(Painter&)> drawWorld;
  world::GpuRenderer* gpu = nullptr;  // the GPU that draws the world; null: the processor draws it
  // False while the UI hides the whole game world. Then only cameras that draw into a texture are used.
  bool isWorldVisible = true;

private:
  glm::ivec2 pixels_{1280, 720};
  float left_ = 0, right_ = 0;

  void changed();
};

Display& display();
