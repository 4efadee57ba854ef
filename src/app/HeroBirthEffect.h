#pragma once
// Destroys its node `liftTime` seconds after the start. Used for temporary effects.
#include "engine/engine.h"

class HeroBirthEffect : public Behaviour {
public:
  float liftTime = 5;  // seconds

protected:
  void onStart() override {
    engine().scheduler.after(scope(), liftTime, [this] { node().destroy(); });
  }
};
