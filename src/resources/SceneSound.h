#pragma once
// Plays a sound each time its object becomes active. Scene files can add this component to objects.
#include <string>

#include "engine/component.h"

class SceneSound : public Component {
public:
  std::string soundKey;
  float startTime = 0;  // seconds after the object has become active

protected:
  void onEnable() override;
};
