#pragma once
// Moves a model smoothly to the position that the other player's client has sent.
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
