#pragma once
// What hangs over a place of the world makes room for the city's buttons and numbers: of its parts, the children of its object,
// only those show that lie beside them.
#include "engine/component.h"

class StaysAside : public Behaviour {
protected:
  void onLateUpdate() override;

private:
  double looked_ = 0;
};
