#pragma once
#include <glm/vec2.hpp>

enum class TouchPhase { Began, Moved, Stationary, Ended, Cancelled };

struct Touch {
  int finger = 0;
  TouchPhase phase = TouchPhase::Began;
  glm::vec2 position{0}, delta{0};  // in screen pixels from the lower left corner; `delta`: movement since the last frame

  bool over() const { return phase == TouchPhase::Ended || phase == TouchPhase::Cancelled; }
};
