#pragma once
// Hides parts of labels in the world that would lie under the city screen's buttons and numbers. The parts are the children of
// its node.
#include <vector>

#include "engine/component.h"
#include "engine/pixel_area.h"

class StaysAside : public Behaviour {
public:
  bool forOthers = false;  // true: also hides parts that would lie under the siblings before it

protected:
  void onLateUpdate() override;

private:
  double updated_ = -1;

  std::vector<PixelArea> coveredAreas() const;
};
