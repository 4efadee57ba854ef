#pragma once
// Moves the camera of a battle automatically, so that all armies are visible and as large as possible. If a side has no armies,
// its camp is shown instead. If the player moves the camera himself, the automatic movement stops for a while. Add this component
// to the camera's node.
#include <glm/vec3.hpp>
#include <vector>

#include "engine/component.h"

class UCamera;

class BattleView : public Behaviour {
protected:
  void onStart() override;
  void onUpdate() override;
  void onDestroy() override;

private:
  glm::vec3 lookAt_{0};  // point that the camera looked at after the last frame
  float distance_ = 0;
  static constexpr double never = -1e9;
  double movedAt_ = never;  // time when the player last moved the camera, in seconds
  bool glides_ = false, placesReserve_ = false;

  static std::vector<glm::vec3> places();
  void glide(UCamera& camera, const std::vector<glm::vec3>& places);
};
