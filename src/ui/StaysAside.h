#pragma once
// What a place of the world is called makes room for the city's buttons and numbers: a piece of it between them is in the way.
#include <glm/vec2.hpp>

#include "engine/component.h"

class StaysAside : public Behaviour {
protected:
  void onLateUpdate() override;

private:
  glm::vec2 place_{-1};  // on the screen, when it was looked at last
  double looked_ = 0;
};
