#pragma once
// Animates its object each time the object is shown. Examples for layout files:
//
//   <image sprite="ui/ring" motion="0.4" zoom="0.3 1.2" fade="1 0"/>
//   <image sprite="ui/spark" motion="2" spin="0 360" repeat="yes"/>
#include <glm/vec2.hpp>

#include "engine/component.h"

namespace ui {

class Motion : public Behaviour {
public:
  double seconds = 1;
  glm::vec2 zoom{1}, fade{1}, spin{0};  // start and end values of scale, opacity and rotation (degrees)
  bool repeat = false;                  // false: the animation stops at its end

protected:
  void onEnable() override;
  void onUpdate() override;
  void copyFrom(const Component& other) override;

private:
  double passed_ = 0;

  void show(float part);
};

}  // namespace ui
