#pragma once
// Moves its node on an arc, like a thrown stone. The node points in the direction in which it moves.
#include <functional>

#include "engine/node.h"

class ArcRender : public Behaviour {
public:
  // `speed`: 1 is 10 units per second. `height`: height of the arc; 0: 40 % of the distance.
  void SetMove(glm::vec3 from, glm::vec3 to, float speed, float height, std::function<void()> landed);

protected:
  explicit ArcRender(bool aboveTarget) : aboveTarget_(aboveTarget) {}
  void onUpdate() override;

private:
  const bool aboveTarget_;
  glm::vec3 ownPos{0}, targetPos{0};
  float Speed = 1, hight = 0, time = 0;  // time: completed share of the way, from 0 to 1
  bool isOver = true;
  std::function<void()> OnOverEvent;
};

struct ParabolicRender : ArcRender {
  ParabolicRender() : ArcRender(false) {}
};

struct ArrowRender : ArcRender {  // never flies lower than its target
  ArrowRender() : ArcRender(true) {}
};
