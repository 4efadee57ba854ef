#pragma once
// Movement, wheel and buttons of the mouse, for developer tools. Nothing is reported if the game has no window.
#include <glm/vec2.hpp>

union SDL_Event;

class Mouse {
public:
  struct Motion {
    glm::vec2 moved{0};                  // pixels, to the right and up
    float wheel = 0;                     // notches; positive is away from the user
    glm::vec2 at{0};                     // pixels, from the bottom left
    bool middle = false, right = false;  // true if the button was held during the latest movement; false if the mouse didn't move
  };

  Mouse();
  ~Mouse();
  Mouse(const Mouse&) = delete;
  Mouse& operator=(const Mouse&) = delete;

  Motion take();  // returns the motion since the previous call of take()

private:
  Motion motion_;

  static int onEvent(void* self, SDL_Event* event);
};
