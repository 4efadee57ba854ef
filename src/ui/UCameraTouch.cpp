#include "ui/UCameraTouch.h"

#include <glm/geometric.hpp>

#include "app/UCamera.h"
#include "engine/display.h"
#include "engine/input.h"
#include "engine/ui/second_tap.h"
#include "engine/ui/wheel.h"
#include "engine/world/authored.h"
#include "engine/world/space.h"
#include "ui/Gesture.h"

static const world::Authored<UCameraTouch> authored{"UCameraTouch",
                                                    {{"AllowPan", &UCameraTouch::AllowPan},
                                                     {"PanBreaksFollow", &UCameraTouch::PanBreaksFollow},
                                                     {"PanSpeed", &UCameraTouch::PanSpeed},
                                                     {"ZoomSpeed", &UCameraTouch::ZoomSpeed}}};

namespace {

constexpr float pickReach = 10;  // in pixels; if the finger moves farther during a tap, no object is picked
constexpr float notch = 0.14f;   // passed to zoom() for each step of the mouse wheel

// Factor for PanSpeed and ZoomSpeed. It is constant, so that a finger's movement moves the camera equally far at any frame rate.
constexpr float frameSeconds = 1.f / 30;

// Returns the distance between two fingers, as a fraction of the screen's size.
float GetPinchDistance() {
  const auto& touches = input().touches();
  return glm::length((touches[0].position - touches[1].position) / glm::vec2(display().pixels()));
}

}  // namespace

UCameraTouch* UCameraTouch::main() {
  const auto* camera = world::Camera::main();
  return camera ? camera->node().get<UCameraTouch>() : nullptr;
}

void UCameraTouch::onStart() {
  auto& gesture = node().getOrAdd<Gesture>();
  gesture.OnGestureMove.add(scope(), [this](glm::vec2 offset) { GesMove(offset); });
  gesture.OnGestureTap.add(scope(), [this](float distance) { GestureTap(distance); });
}

void UCameraTouch::onUpdate() {
  if (enable) node().get<Gesture>()->_update();
  if (input().touches().empty()) inPinching = false;
  if (const float turned = ui::wheel().notchesOverWorld(); enable && input().multiTouch && turned != 0) zoom(turned * notch);
}

void UCameraTouch::zoom(float spread) { node().get<UCamera>()->Distance -= spread * ZoomSpeed * frameSeconds; }

// Two fingers zoom, one finger moves the camera. After a pinch, all fingers must leave the screen before one finger can move the
// camera again.
void UCameraTouch::GesMove(glm::vec2 offset) {
  auto& camera = *node().get<UCamera>();
  const auto fingers = input().touches().size();
  offset /= display().scale();  // pixels to points, so that the resolution of the display doesn't matter
  if (inPinching) {
    if (fingers == 2) zoom(GetPinchDistance() - pinchDistance);
  } else if (fingers == 2) {
    inPinching = true;
    pinchDistance = GetPinchDistance();
  } else if (fingers == 1 && AllowPan) {
    camera.AddToPosition(-offset.x * PanSpeed * frameSeconds, 0, -offset.y * PanSpeed * frameSeconds);
    if (PanBreaksFollow && glm::length(offset) > 0.001f) camera.EndFollow();
  }
  OnMove();
}

void UCameraTouch::GestureTap(float distance) {
  auto* camera = node().get<world::Camera>();
  if (distance >= pickReach || !camera || OnPickItem.empty()) return;
  const auto hit = world::space().cast(camera->ray(node().get<Gesture>()->LastPoint()));
  if (!hit) return;
  const auto& view = *node().get<UCamera>();
  const auto before = view.LookAt;
  OnPickItem(*hit);
  if (view.LookAt != before) ui::secondTap().worldMoves();
}
