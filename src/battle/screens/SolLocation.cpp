/*
 * Follows one building from SetShow() until it comes into view or the player taps the arrow.
 * CheckUpInSight() recomputes the direction at each late update and does nothing while target is
 * empty. hideArrow() clears target, so the arrow doesn't return until the next SetShow().
 */
#include "battle/screens/SolLocation.h"

#include <glm/trigonometric.hpp>

#include "battle/control/BattleManager.h"
#include "engine/rotation.h"
#include "engine/world/camera.h"
#include "ui/TextColorManager.h"

void SolLocation::OnLoadedUIObj() {
  hideArrow();
  for (const auto* button : {&Btn_ActCityLocation, &Btn_DefCityLocation}) setOnClick([this] { jumpThere(); }, *button);
}

void SolLocation::SetShow(Node& building, Battle::BattleCamp camp) {
  target = building;
  Tran_act.setActive(camp == Battle::BattleCamp::CampBlue);
  Tran_def.setActive(camp == Battle::BattleCamp::CampYellow);
  const bool threatened = !BattleManager::Instance->isOwn(camp);
  for (const auto* name : {&Txt_actname, &Txt_defname}) {
    name->say(threatened ? "Battle_OwnCampInDanger" : "Battle_EnemyCampReached");
    (*name)->setColor(TextColorManager::GetColorByIndex(threatened ? textColor::sand : textColor::white));
  }
  CheckUpInSight();
}

// Turns the arrow towards the camp. Hides the arrow once the camp is visible on the screen.
void SolLocation::CheckUpInSight() {
  const auto* camera = world::Camera::main();
  if (!target || !camera) return;
  const auto seen = camera->worldToViewport(target->worldPosition());
  // The limits are tighter at the right and the top: a camp at (0.5, 0.9) is on the screen but
  // still gets an arrow.
  if (seen.x > 0 && seen.x < 0.95f && seen.y > 0 && seen.y < 0.8f) return hideArrow();
  // A point behind the camera is projected mirrored, so the direction is turned round: (1.5, 0.5)
  // gives 0 degrees in front and 180 behind.
  const float behind = seen.z < 0 ? 180 : 0;
  const float degrees = glm::degrees(std::atan2(seen.y - 0.5f, seen.x - 0.5f)) + behind;
  for (const auto* arrow : {&Tran_actflag, &Tran_defflag}) arrow->node().setRotation(rotation::fromDegrees({0, 0, degrees}));
  constexpr float beside = 160;  // distance of the text from the centre of Tran_cityLocation
  const float angle = glm::radians(degrees);
  // Only the position follows the angle; the text itself isn't rotated.
  for (const auto* name : {&Txt_actname, &Txt_defname})
    name->node().setPosition({beside * std::cos(angle), beside * std::sin(angle), 0});
  Tran_cityLocation.setActive(true);
}

void SolLocation::jumpThere() {
  if (!target || !BattleManager::Instance) return;
  BattleManager::Instance->cameraSys.JumpToPoint(target->worldPosition());
  hideArrow();
}

void SolLocation::hideArrow() {
  target = nullptr;
  Tran_cityLocation.setActive(false);
}
