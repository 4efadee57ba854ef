/*
 * Adds up mouse events in motion_ as an SDL event watch reports them, until take() returns the
 * total and starts again.
 */
#include "engine/mouse.h"

#include <SDL.h>

#include "engine/display.h"

Mouse::Mouse() { SDL_AddEventWatch(onEvent, this); }
Mouse::~Mouse() { SDL_DelEventWatch(onEvent, this); }

int Mouse::onEvent(void* self, SDL_Event* event) {
  auto& motion = static_cast<Mouse*>(self)->motion_;
  if (event->type == SDL_MOUSEWHEEL) motion.wheel += float(event->wheel.y);
  if (event->type != SDL_MOUSEMOTION) return 0;
  motion.moved += glm::vec2(event->motion.xrel, -event->motion.yrel);
  // SDL counts y from the top: in a display 600 pixels high, 100 becomes 500.
  motion.at = {event->motion.x, display().pixels().y - event->motion.y};
  motion.middle = event->motion.state & SDL_BUTTON_MMASK;
  motion.right = event->motion.state & SDL_BUTTON_RMASK;
  return 0;
}

Mouse::Motion Mouse::take() {
  const auto motion = motion_;
  motion_ = {.at = motion.at};
  return motion;
}
