#pragma once
// The way of a march: a strip on the ground, along which arrows run. Its template has one of each, "Strip" and "Arrow".
#include <vector>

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
  std::vector<Ref<Node>> arrows_;
  float run_ = 0;  // how far the arrows have come

  void placeArrows();
};
