#pragma once
// What a mouse does beyond being a finger, for the tools of developers. Without a window it does nothing.
#include <glm/vec2.hpp>

union SDL_Event;

class Mouse {
public:
  struct Motion {
    glm::vec2 moved{0};                  // pixels, to the right and up
    float wheel = 0;                     // notches away from the user
    glm::vec2 at{0};                     // pixels, from the bottom left
    bool middle = false, right = false;  // held
  };

  Mouse();
  ~Mouse();
  Mouse(const Mouse&) = delete;
  Mouse& operator=(const Mouse&) = delete;

  Motion take();  // since the last time

private:
  Motion motion_;

  static int hear(void* self, SDL_Event* event);
};
