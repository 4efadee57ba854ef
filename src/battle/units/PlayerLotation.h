#pragma once
// Glides a figure to where the other player's client says it is.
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
