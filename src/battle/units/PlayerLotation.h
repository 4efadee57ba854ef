#pragma once
// Moves a general's model smoothly to his latest position. Only used in battles between players, where positions arrive with a
// delay.
#include "engine/component.h"
#include "engine/node.h"

class PlayerLotation : public Behaviour {
public:
  void SetNextPos(glm::vec3 pos) { pos_ = pos; }
  void walk(glm::vec3 to, float step);

protected:
  void onUpdate() override;

private:
  glm::vec3 pos_{0}, Velocit{0};
};
