#pragma once
// What the device shows. Raw pixels have their origin at the bottom left, as touches do. The interface is designed for
// 1280 x 720 points: it matches the width up to and including 16:9, else the height. Its world is measured in points,
// with the middle of the screen at (0, 0) and y up.
#include <functional>
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>

#include "engine/pixel_area.h"
#include "engine/signal.h"

class Painter;

class Display {
public:
  static constexpr glm::vec2 designSize{1280, 720};

  glm::ivec2 pixels() const { return pixels_; }
  void resize(glm::ivec2 pixels);
  Signal<> resized;

  // Side bars beside a notch, in points of the design: the interface lies between them.
  void setSideBars(float left, float right);

  PixelArea area() const;  // of the interface
  bool wide() const;       // wider than 16:9
  float scale() const;     // pixels for each point
  glm::vec2 size() const;  // of the interface, in points
  glm::vec2 toPixels(glm::vec3 interfaceWorld) const;
  glm::vec3 toWorld(glm::vec2 pixels) const;

  // Called before the interface is drawn, with the whole screen to draw on. Whoever shows a world sets it.
  std::function<void(Painter&)> drawWorld;
  bool worldShows = true;  // off while the interface hides all of it: only what is drawn for the interface is needed

private:
  glm::ivec2 pixels_{1280, 720};
  float left_ = 0, right_ = 0;

  void changed();
};

Display& display();
