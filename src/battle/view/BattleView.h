#pragma once
// Keeps the fight in sight: the camera, beside which it lies, glides until all armies are in it, as near as that allows, and
// in the end to the camp that is stormed. A player who moves the view himself is left alone for a while.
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
  glm::vec3 lookAt_{0};  // what it asked for last
  float distance_ = 0;
  static constexpr double never = -1e9;
  double movedAt_ = never;  // by the player
  bool glides_ = false, chooses_ = false;

  static std::vector<glm::vec3> places();
  void glide(UCamera& camera, const std::vector<glm::vec3>& places);
};
