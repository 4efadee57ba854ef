#pragma once
// For labels in the 3D world: hides each part that overlaps a visible control of the city screen. The parts are the children of
// the label's node.
#include <vector>

#include "engine/component.h"
#include "engine/pixel_area.h"

class HidesCoveredParts : public Behaviour {
public:
  bool avoidsSiblings = false;  // true: also hides parts that overlap an earlier sibling of the label

protected:
  void onLateUpdate() override;

private:
  double updated_ = -1;

  std::vector<PixelArea> coveredAreas() const;
};
