#pragma once
// Scene files put it on an object: a sound plays each time the object appears.
#include <string>

#include "engine/component.h"

class SceneSound : public Component {
public:
  std::string soundKey;
  float startTime = 0;  // seconds after it has appeared

protected:
  void onEnable() override;
};
