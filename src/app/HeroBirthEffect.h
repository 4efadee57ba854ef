#pragma once
// Takes a passing effect away when its time is over.
#include "engine/engine.h"

class HeroBirthEffect : public Behaviour {
public:
  float liftTime = 5;  // seconds

protected:
  void onStart() override {
    engine().scheduler.after(scope(), liftTime, [this] { node().destroy(); });
  }
};
