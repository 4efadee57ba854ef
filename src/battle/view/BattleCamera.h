#pragma once
// Camera of the model editor; battles use UCamera. Shows close-ups of a general who uses a skill (the caster). Between close-ups,
// the camera can be moved by touch.
#include <array>
#include <optional>
#include <span>

#include "engine/node.h"
#include "engine/world/camera.h"

enum class CameraViewState { NONE, BattleReady, SkillReady, FreeMove, ATK, SKILL, WIN, Back };

class BattleCamera : public Behaviour {
public:
  static inline Ref<BattleCamera> Instance;

  CameraViewState currentState = CameraViewState::NONE;
  Ref<Node> lookAtObj, followObj;  // if both are set, a close-up shows lookAtObj from the position of followObj
  float moveSensitivity = 0.1f;    // distance that the camera moves per pixel of a drag
  int moveCamState = 0;            // 1: the player can't move the camera

  void EnterReadyState(CameraViewState state, Ref<Node> caster);
  void EnterState(CameraViewState state, Ref<Node> caster);
  void CameraOverState(CameraViewState state);

  // Shakes the camera up and down, `count` times in `duration` seconds, weaker each time.
  void PlayShake(int count, float duration, float strength, float shakeDecline);

  // Returns the corners of the area that a camera at `from` shows at this distance.
  std::array<glm::vec3, 4> GetCorners(glm::vec3 from, float distance) const;
  // Returns true if the point is inside the polygon. Ignores heights.
  static bool rayCasting(glm::vec3 point, std::span<const glm::vec3> polygon);

protected:
  void onCreate() override { Instance = this; }
  void onStart() override;
  void onLateUpdate() override;

private:
  Ref<Node> skillObj;
  float readyTime = 0;                       // progress of the camera's movement, from 0 to 1
  glm::vec3 tempCamPos{0}, tempCamPos_2{0};  // start and end of the camera's movement to the caster
  glm::quat restRotation_{1, 0, 0, 0};
  std::optional<glm::vec2> finger_;               // position of the finger in the last frame
  std::optional<world::Camera::Settings> usual_;  // the camera's normal settings, saved during a close-up
  Scope shake_;

  world::Camera& MainCam() const { return *node().get<world::Camera>(); }
  bool swings();
  void swingToCaster();
  void showCaster();
  void swingBack();
  void pan();
  void blackScreen(bool black);
};
