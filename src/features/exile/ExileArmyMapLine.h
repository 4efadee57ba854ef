#pragma once
// Path of a march: a strip on the ground with moving arrows. Its template contains the nodes "Strip" and "Arrows".
#include "engine/node.h"

class ExileArmyMapLine : public Behaviour {
public:
  void SetLine(glm::vec3 from, glm::vec3 to);
  float CalLineLong() const;
  float CalLineAngle() const;  // angle in degrees from +z towards +x

protected:
  void onUpdate() override;

private:
  glm::vec3 startPos{0}, endPos{0};
  Ref<Node> arrows_;  // node that contains all arrows
  float run_ = 0;     // how far the arrows have moved since their pattern last repeated
};
