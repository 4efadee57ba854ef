#pragma once
// Hides the parts of a label in the world that the city screen's buttons and numbers would cover. The parts are the children of
// the label's node.
#include <vector>

#include "engine/component.h"
#include "engine/pixel_area.h"

class StaysAside : public Behaviour {
public:
  bool forOthers = false;  // true: also hides parts that overlap an earlier sibling of the label

protected:
  void onLateUpdate() override;

private:
  double updated_ = -1;

  std::vector<PixelArea> coveredAreas() const;
};
