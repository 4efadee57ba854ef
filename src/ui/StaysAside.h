#pragma once
// What hangs over a place of the world makes room for the city's buttons and numbers: of its parts, the children of its object,
// only those show that lie beside them.
#include <vector>

#include "engine/component.h"
#include "engine/pixel_area.h"

class StaysAside : public Behaviour {
public:
  bool forOthers = false;  // also for what hangs there before it: its siblings

protected:
  void onLateUpdate() override;

private:
  double looked_ = -1;

  std::vector<PixelArea> taken() const;
};
