#include "battle/view/BattleView.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>

#include "app/UCamera.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/units/Formation.h"
#include "battle/units/Soldier.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "engine/rotation.h"

using Battle::BattleCamp;

// In a battle, the player can zoom with two fingers. Elsewhere, the game only reacts to one finger.
void BattleView::onStart() { input().multiTouch = true; }
void BattleView::onDestroy() { input().multiTouch = false; }

void BattleView::onUpdate() {
  constexpr double restAfterMove = 6;
  auto* camera = node().get<UCamera>();
  const auto* battle = BattleManager::Instance.get();
  using enum Battle::BattleSceneState;
  if (!camera || !battle || (battle->gPause && !battle->EffectCtr.shownRange())) return;
  if (battle->gBattleSceneState != Enter && !battle->IsBattleIng()) return;
  const double now = engine().time();
  if (distance_ != 0 && (camera->LookAt != lookAt_ || camera->Distance != distance_)) movedAt_ = now;
  const bool placesReserve = battle->EffectCtr.shownRange();
  // When the player begins to place a reserve general, the camera moves at once, even if the player has just moved it.
  if (!std::exchange(placesReserve_, placesReserve) && placesReserve) movedAt_ = never;
  if (now - movedAt_ > restAfterMove) glide(*camera, places());
  lookAt_ = camera->LookAt;
  distance_ = camera->Distance;
}

// Returns the positions that should be visible: the armies of each side, or the camp of a side that has no armies. While the
// player places a reserve general on the field, also returns the position of the area where the general can enter.
std::vector<glm::vec3> BattleView::places() {
  auto& battle = *BattleManager::Instance;
  std::vector<glm::vec3> all;
  for (const auto side : {BattleCamp::CampBlue, BattleCamp::CampYellow}) {
    const auto before = all.size();
    for (const auto& army : battle.FightingTroops(side))
      if (army && army->mLeader && army->alive()) all.push_back(army->mFlockCenter());
    const auto* camp = BattleSceneConfig::Instance->camp(side);
    if (camp && all.size() == before) all.push_back(camp->worldPosition());
  }
  if (const auto* range = battle.EffectCtr.shownRange()) all.push_back(range->worldPosition());
  return all;
}

void BattleView::glide(UCamera& camera, const std::vector<glm::vec3>& places) {
  constexpr float pace = 1.6f;  // distance that the camera moves per second, as a multiple of the remaining distance
  // Size of the visible ground, divided by the camera's distance. Ground that the UI covers doesn't count.
  constexpr float seenDepth = 0.72f, seenWidth = 1;
  constexpr float room = 14;  // added to the width and depth of the area, so that the generals' soldiers are visible, too
  if (places.empty()) return;
  auto low = places[0], high = places[0];
  for (const auto& place : places) low = glm::min(low, place), high = glm::max(high, place);

  const auto size = high - low + room;
  const float near = 1.2f * camera.MinDistance;  // smallest distance that is set automatically; the player can zoom in further
  const float needed = std::max(size.z / seenDepth, size.x / seenWidth);
  const float distance = std::clamp(needed, near, camera.MaxDistance);
  // If the player is the attacker, his armies are near the lower edge of the screen, where the UI would cover them.
  // So the camera moves a little towards his armies. If the fight doesn't fit on the screen, the camera moves towards the
  // player's own camp.
  auto& battle = *BattleManager::Instance;
  const float unseen = std::max(needed, distance) - distance;
  const float yielded = (battle.EffectCtr.shownRange() ? seenDepth / 2 : 0.2f) * unseen;
  const bool inFront = battle.GetSlefArmyData()->Camp == BattleCamp::CampBlue;
  const float back = inFront ? 0.15f * (distance - camera.MinDistance) + yielded : -yielded;
  const auto nearer = rotation::fromDegrees({0, camera.Rotation, 0}) * glm::vec3(0, 0, -back);
  const auto middle = glm::clamp((low + high) * 0.5f + nearer, camera.MinBounds, camera.MaxBounds);
  // The camera ignores small movements of the armies, because an image that doesn't move is calmer and faster to draw.
  const float off = glm::distance(glm::vec2(middle.x, middle.z), glm::vec2(camera.LookAt.x, camera.LookAt.z)) +
                    std::abs(distance - camera.Distance);
  if (!(glides_ = off > (glides_ ? 1 : 4))) return;
  const float share = std::min(float(engine().deltaTime()) * pace, 1.f);
  camera.Distance = std::lerp(camera.Distance, distance, share);
  camera.LookAt = glm::mix(camera.LookAt, {middle.x, camera.LookAt.y, middle.z}, share);
}
