#pragma once
// The camera of cities and maps: it circles a point on the ground, which the player moves. What is asked for is kept within
// the scene's bounds, and the camera eases towards it.
#include <functional>
#include <glm/vec3.hpp>

#include "engine/node.h"

class UCamera : public Behaviour {
public:
  static UCamera* main();  // the main camera; none where that is of another kind

  // --- what is asked for
  glm::vec3 LookAt{0};
  float Distance = 16, Rotation = 0, Tilt = 45;  // degrees

  // --- set by each scene
  bool Smoothing = true;
  float MoveDampening = 5, ZoomDampening = 5, RotationDampening = 5, TiltDampening = 5;  // shares of the rest in a second
  glm::vec3 MinBounds{-100}, MaxBounds{100};                                             // for the point, not the camera
  float MinDistance = 8, MaxDistance = 32, MinTilt = 30, MaxTilt = 85;

  bool ShowDebugCameraTarget = false;  // a green ball where the camera looks, for whoever sets up a scene

  void ForcusPos(glm::vec3 pos);  // at once
  void JumpTo(glm::vec3 toPosition, bool snap = false);
  void AddToPosition(float dx, float dy, float dz);  // as the camera sees it, over the ground
  void ResetToInitialValues(bool includePosition, bool snap);

  // --- following
  bool FollowBehind = false;
  float FollowRotationOffset = 0;
  bool TargetVisbilityViaPhysics = false;  // comes in front of what hides the followed object
  float CameraRadius = 1;
  int TargetVisibilityIgnoreLayerMask = 0;
  std::function<void(Node&)> OnBeginFollow, OnEndFollow;

  void Follow(Node* followTarget, bool snap = false);
  void EndFollow() { Follow(nullptr); }
  bool IsFollowing() const { return bool(followed_); }
  Node* FollowTarget() const { return followed_.get(); }
  Node& CameraTarget() const { return *target_; }            // stands where the camera looks now
  bool DistanceToTargetIsLessThan(float sqrDistance) const;  // over the ground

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
