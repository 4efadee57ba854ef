#pragma once
// A camera for close-ups of skills: it swings to the caster, shows him alone on black, and goes back; between them the player
// drags it about. On its object it takes the place of UCamera.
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
  Ref<Node> lookAtObj, followObj;  // with both, a close-up is taken from the one towards the other
  float moveSensitivity = 0.1f;    // units for a pixel of a drag
  int moveCamState = 0;            // 1: drags don't move it

  void EnterReadyState(CameraViewState state, Ref<Node> caster);
  void EnterState(CameraViewState state, Ref<Node> caster);
  void CameraOverState(CameraViewState state);

  // Up and down, `count` times in `duration` seconds, weaker each time.
  void PlayShake(int count, float duration, float strength, float shakeDecline);

  std::array<glm::vec3, 4> GetCorners(glm::vec3 from, float distance) const;    // of what it would see from there
  static bool rayCasting(glm::vec3 point, std::span<const glm::vec3> polygon);  // lies within, seen from above

protected:
  void onCreate() override { Instance = this; }
  void onStart() override;
  void onLateUpdate() override;

private:
  Ref<Node> skillObj;
  float readyTime = 0;                       // of a swing, from 0 to 1
  glm::vec3 tempCamPos{0}, tempCamPos_2{0};  // where the swing began, and ended
  glm::quat restRotation_{1, 0, 0, 0};
  std::optional<glm::vec2> finger_;               // in the last frame
  std::optional<world::Camera::Settings> usual_;  // during a close-up
  Scope shake_;

  world::Camera& MainCam() const { return *node().get<world::Camera>(); }
  bool swings();
  void swingToCaster();
  void showCaster();
  void swingBack();
  void pan();
  void blackScreen(bool black);
};
