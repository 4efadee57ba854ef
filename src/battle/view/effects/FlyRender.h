#pragma once
// Moves its node to a point, or to another node, which may itself move.
#include <functional>

#include "engine/node.h"

class FlyRender : public Behaviour {
public:
  void MoveTo(glm::vec3 from, Ref<Node> followed, glm::vec3 to, glm::vec3 endOff, float seconds, std::function<void()> arrived);

protected:
  void onUpdate() override;

private:
  Ref<Node> target;
  glm::vec3 ownPos{0}, targetPos{0}, endPosoff{0};
  float seconds_ = 0, passed_ = 0;
  bool isOver = true;
  std::function<void()> OnOverEvent;
};
