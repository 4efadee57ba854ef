/*
 * Moves the view that is shown, which is now_ and the position of target_, towards the view
 * requested in the public fields, and derives the camera's position and rotation from it. Most
 * requests only change these fields; snapping also changes the shown view. In each frame,
 * onLateUpdate() updates LookAt, applies the limits, eases, lets the options for following
 * override eased values, and finally places the camera. onStart() has to run before this, because
 * it creates target_ and sets the first view.
 */
#include "app/UCamera.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>

#include "engine/engine.h"
#include "engine/rotation.h"
#include "engine/world/authored.h"
#include "engine/world/camera.h"
#include "engine/world/space.h"

namespace {

// The viewing direction at rotation 0 and tilt 0.
constexpr glm::vec3 forward{0, 0, 1};

}  // namespace

UCamera* UCamera::main() {
  const auto* camera = world::Camera::main();
  return camera ? camera->node().get<UCamera>() : nullptr;
}

static const world::Authored<UCamera> authored{"UCamera",
                                               {{"LookAt", &UCamera::LookAt},
                                                {"Distance", &UCamera::Distance},
                                                {"Rotation", &UCamera::Rotation},
                                                {"Tilt", &UCamera::Tilt},
                                                {"Smoothing", &UCamera::Smoothing},
                                                {"MoveDampening", &UCamera::MoveDampening},
                                                {"ZoomDampening", &UCamera::ZoomDampening},
                                                {"RotationDampening", &UCamera::RotationDampening},
                                                {"TiltDampening", &UCamera::TiltDampening},
                                                {"MinBounds", &UCamera::MinBounds},
                                                {"MaxBounds", &UCamera::MaxBounds},
                                                {"MinDistance", &UCamera::MinDistance},
                                                {"MaxDistance", &UCamera::MaxDistance},
                                                {"MinTilt", &UCamera::MinTilt},
                                                {"MaxTilt", &UCamera::MaxTilt},
                                                {"FollowBehind", &UCamera::FollowBehind},
                                                {"FollowRotationOffset", &UCamera::FollowRotationOffset},
                                                {"TargetVisbilityViaPhysics", &UCamera::TargetVisbilityViaPhysics},
                                                {"CameraRadius", &UCamera::CameraRadius},
                                                {"TargetVisibilityIgnoreLayerMask", &UCamera::TargetVisibilityIgnoreLayerMask},
                                                {"ShowDebugCameraTarget", &UCamera::ShowDebugCameraTarget}}};

void UCamera::onStart() {
  initialLookAt_ = LookAt;
  // The shown view starts at the requested one, so the first frame has no movement.
  initial_ = now_ = asked();
  // A sibling of the camera, not a child: otherwise, each movement of the camera would also move
  // the point it looks at.
  target_ = node().parent()->addChild("CameraTarget");
  target_->setWorldPosition(LookAt);
}

void UCamera::ForcusPos(glm::vec3 pos) {
  LookAt = pos;
  if (target_) target_->setWorldPosition(pos);
}

void UCamera::JumpTo(glm::vec3 toPosition, bool snap) {
  // While an object is followed, onLateUpdate() overwrites LookAt, so the new position would be
  // lost.
  EndFollow();
  if (snap) ForcusPos(toPosition);
  else LookAt = toPosition;
}

// Movements add up until the next onLateUpdate(), which discards them if an object is followed.
void UCamera::AddToPosition(float dx, float dy, float dz) { move_ += glm::vec3(dx, dy, dz); }

void UCamera::ResetToInitialValues(bool includePosition, bool snap) {
  if (includePosition) LookAt = initialLookAt_;
  Distance = initial_.distance;
  Rotation = initial_.rotation;
  Tilt = initial_.tilt;
  if (!snap) return;
  now_ = initial_;
  target_->setWorldPosition(LookAt);
}

void UCamera::Follow(Node* followTarget, bool snap) {
  // Also called if the new object is the same as the old one.
  if (followed_ && OnEndFollow) OnEndFollow(*followed_);
  followed_ = followTarget;
  if (!followed_) return;
  if (snap) LookAt = followed_->worldPosition();
  if (OnBeginFollow) OnBeginFollow(*followed_);
}

bool UCamera::DistanceToTargetIsLessThan(float sqrDistance) const {
  if (!followed_) return true;
  const auto way = followed_->worldPosition() - target_->worldPosition();
  // Ignores the height: an offset of (0.6, 5, 0.6) gives 0.72, which is less than 1.
  return way.x * way.x + way.z * way.z < sqrDistance;
}

void UCamera::onUpdate() {
  auto* const ball = target_->get<world::Shape>();
  // Nothing to do if the ball exists exactly when it should.
  if (bool(ball) == ShowDebugCameraTarget) return;
  if (ball) return ball->destroy();
  target_->add<world::Shape>().change([](auto& shape) {
    shape.form = world::Shape::Form::Ball;
    shape.size = glm::vec3(0.5f);
    shape.color = {0, 255, 0, 255};
  });
}

// Moves the camera. Runs late in the frame, when the followed object has already moved.
void UCamera::onLateUpdate() {
  if (followed_) LookAt = followed_->worldPosition();
  else LookAt += rotation::fromDegrees({0, Rotation, 0}) * glm::vec3(move_.x, 0, move_.z);
  move_ = glm::vec3(0);

  // Limits the requested values themselves, so that excess doesn't build up: with the default
  // limits, a Distance of 50 becomes 32, and zooming in works at once.
  Tilt = std::clamp(Tilt, MinTilt, MaxTilt);
  Distance = std::clamp(Distance, MinDistance, MaxDistance);
  LookAt = glm::clamp(LookAt, MinBounds, MaxBounds);

  ease();
  if (followed_ && FollowBehind) ForceFollowBehind();
  if (followed_ && TargetVisbilityViaPhysics && DistanceToTargetIsLessThan(1)) EnsureTargetIsVisible();
  UpdateCamera();
}

void UCamera::ease() {
  // The part of the remaining way to cover in this frame. With a dampening of 5, a frame of 0.02 s
  // covers 0.1 of it. The limit of 1 prevents a long frame from overshooting.
  const auto share = [this](float dampening) { return Smoothing ? std::min(float(engine().deltaTime()) * dampening, 1.f) : 1.f; };
  now_.rotation = rotation::towards(now_.rotation, Rotation, share(RotationDampening));
  now_.distance = glm::mix(now_.distance, Distance, share(ZoomDampening));
  now_.tilt = rotation::towards(now_.tilt, Tilt, share(TiltDampening));
  target_->setWorldPosition(glm::mix(target_->worldPosition(), LookAt, share(MoveDampening)));
}

void UCamera::ForceFollowBehind() {
  const auto back = followed_->worldRotation() * -forward;
  // Rounding can push the dot product slightly beyond ±1, where acos() returns NaN.
  const float angle = glm::degrees(std::acos(std::clamp(glm::dot(forward, back), -1.f, 1.f)));
  // acos() gives no side, so the sign comes from back.x. For an object that faces +x, `back` is
  // (-1, 0, 0) and the angle 90: -90 + 180 = 90, plus the offset. Setting both values skips the
  // easing.
  Rotation = now_.rotation = FollowRotationOffset + (back.x > 0 ? angle : -angle) + 180;
}

void UCamera::EnsureTargetIsVisible() {
  const auto from = target_->worldPosition();
  // Casts from the target towards the camera's position of the previous update. The mask is
  // inverted because its set bits are the layers to ignore.
  const auto hit = world::space().cast({from, glm::normalize(node().worldPosition() - from)}, Distance,
                                       ~std::uint32_t(TargetVisibilityIgnoreLayerMask), CameraRadius);
  // Changes only the shown distance. Distance keeps the requested value, so the camera eases back
  // when nothing is in the way.
  if (hit) now_.distance = hit->distance - 0.1f;
}

void UCamera::UpdateCamera() {
  const auto orientation = rotation::fromDegrees({now_.tilt, now_.rotation, 0});
  node().setWorldRotation(orientation);
  node().setWorldPosition(target_->worldPosition() + orientation * glm::vec3(0, 0, -now_.distance));
  // In an orthographic view, moving the camera away doesn't make objects smaller, so the distance
  // also sets the size of the view.
  if (auto* camera = node().get<world::Camera>(); camera && camera->settings().orthographic)
    camera->change([this](auto& settings) { settings.orthographicSize = now_.distance; });
}
