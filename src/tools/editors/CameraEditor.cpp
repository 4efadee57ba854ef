// Lets a developer move the camera with the mouse: the middle button pans, the right button rotates the camera around the target,
// and the wheel zooms.
#include <glm/gtc/quaternion.hpp>

#include "engine/engine.h"
#include "engine/input.h"
#include "engine/mouse.h"
#include "engine/world/authored_fields.h"

struct CameraEditorSettings {
  std::string target;  // name of the object around which the camera rotates
  float speed = 1;     // speed of the zoom
};

class CameraEditor : public WithFields<CameraEditorSettings> {
  Mouse mouse_;

  void onUpdate() override {
    constexpr float axisPerPixel = 0.1f;
    const auto motion = mouse_.take();
    const auto moved = motion.moved * axisPerPixel;
    if (motion.middle) shift(glm::vec3(moved * -15.f * float(engine().deltaTime()), 0));
    if (const Node* centre = motion.right ? engine().find(target) : nullptr) {
      circle(centre->worldPosition(), {0, 1, 0}, moved.x * 5);
      circle(centre->worldPosition(), node().worldRotation() * glm::vec3(1, 0, 0), moved.y * -5);
    }
    if (motion.wheel != 0 && input().touchableAt(motion.at).empty()) shift({0, 0, motion.wheel * speed});
  }

  void shift(glm::vec3 by) { node().setWorldPosition(node().worldPosition() + node().worldRotation() * by); }

  void circle(glm::vec3 centre, glm::vec3 axis, float degrees) {
    const auto turn = glm::angleAxis(glm::radians(degrees), axis);
    node().setWorldPosition(centre + turn * (node().worldPosition() - centre));
    node().setWorldRotation(turn * node().worldRotation());
  }
};

static const world::AuthoredFields<CameraEditor> authored;
