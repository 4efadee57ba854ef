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
  Ref<Node> arrows_;  // node that draws the arrows
  float run_ = 0;     // offset of the arrows along the path; less than the distance between two arrows
};
