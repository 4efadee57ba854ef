#pragma once
// Throws its object on an arc, turned along its way.
#include <functional>

#include "engine/node.h"

class ArcRender : public Behaviour {
public:
  // At speed 1 it makes 10 units in a second. Without a height the arc is as high as suits its length.
  void SetMove(glm::vec3 from, glm::vec3 to, float speed, float height, std::function<void()> landed);

protected:
  explicit ArcRender(bool aboveTarget) : aboveTarget_(aboveTarget) {}
  void onUpdate() override;

private:
  const bool aboveTarget_;
  glm::vec3 ownPos{0}, targetPos{0};
  float Speed = 1, hight = 0, time = 0;  // time: the share of the way that lies behind it
  bool isOver = true;
  std::function<void()> OnOverEvent;
};

struct ParabolicRender : ArcRender {
  ParabolicRender() : ArcRender(false) {}
};

struct ArrowRender : ArcRender {  // never lower than its target
  ArrowRender() : ArcRender(true) {}
};
