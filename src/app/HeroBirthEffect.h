#pragma once
// Destroys its object after some seconds. For temporary effects.
#include "engine/engine.h"

class HeroBirthEffect : public Behaviour {
public:
  float liftTime = 5;  // seconds

protected:
  void onStart() override {
    engine().scheduler.after(scope(), liftTime, [this] { node().destroy(); });
  }
};
