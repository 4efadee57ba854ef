#pragma once
// Controls the camera of cities, maps and battles. The camera looks at a point on the ground. To change the view, set LookAt,
// Distance, Rotation or Tilt: the camera then moves smoothly to this view, within the limits of the scene.
#include <functional>
#include <glm/vec3.hpp>

#include "engine/node.h"

class UCamera : public Behaviour {
public:
  static UCamera* main();  // the UCamera of the main camera; null if there is none

  // --- requested view
  glm::vec3 LookAt{0};
  float Distance = 16, Rotation = 0, Tilt = 45;  // Rotation and Tilt are in degrees

  // --- set by each scene
  bool Smoothing = true;
  float MoveDampening = 5, ZoomDampening = 5, RotationDampening = 5, TiltDampening = 5;  // higher values: faster movements
  glm::vec3 MinBounds{-100}, MaxBounds{100};  // limits for LookAt, not for the camera's own position
  float MinDistance = 8, MaxDistance = 32, MinTilt = 30, MaxTilt = 85;

  bool ShowDebugCameraTarget = false;  // shows a green ball where the camera looks, to help set up a scene

  void ForcusPos(glm::vec3 pos);  // looks at `pos` at once, without a smooth movement
  void JumpTo(glm::vec3 toPosition, bool snap = false);
  void AddToPosition(float dx, float dy, float dz);  // moves LookAt along the ground, relative to the camera's direction
  void ResetToInitialValues(bool includePosition, bool snap);

  // --- following
  bool FollowBehind = false;
  float FollowRotationOffset = 0;
  bool TargetVisbilityViaPhysics = false;  // true: the camera moves closer if an object hides the followed object
  float CameraRadius = 1;
  int TargetVisibilityIgnoreLayerMask = 0;
  std::function<void(Node&)> OnBeginFollow, OnEndFollow;

  void Follow(Node* followTarget, bool snap = false);
  void EndFollow() { Follow(nullptr); }
  bool IsFollowing() const { return bool(followed_); }
  Node* FollowTarget() const { return followed_.get(); }
  Node& CameraTarget() const { return *target_; }  // a node at the point where the camera looks now
  // Returns true if CameraTarget() is near the followed object, or if the camera follows nothing. `sqrDistance` is the square of
  // the maximum distance along the ground.
  bool DistanceToTargetIsLessThan(float sqrDistance) const;

protected:
  void onStart() override;
  void onUpdate() override;
  void onLateUpdate() override;

private:
  struct View {
    float distance, rotation, tilt;
  };
  View initial_{}, now_{};
  glm::vec3 initialLookAt_{0}, move_{0};
  Ref<Node> target_, followed_;

  View asked() const { return {Distance, Rotation, Tilt}; }
  void ease();
  void ForceFollowBehind();
  void EnsureTargetIsVisible();
  void UpdateCamera();
};
