#pragma once
// The way of a march: a strip on the ground, along which arrows run. Its template has both, "Strip" and "Arrows".
#include "engine/node.h"

class ExileArmyMapLine : public Behaviour {
public:
  void SetLine(glm::vec3 from, glm::vec3 to);
  float CalLineLong() const;
  float CalLineAngle() const;  // degrees from +z towards +x

protected:
  void onUpdate() override;

private:
  glm::vec3 startPos{0}, endPos{0};
  Ref<Node> arrows_;  // all of them are one thing
  float run_ = 0;     // how far the arrows have come
};
