/*
 * Does the frame-by-frame work that both battle modes share: while filling is switched on,
 * OnUpdate moves waiting armies onto the field and finally calls OnReadyFinished_AllCamp.
 */
#include "battle/control/PvXManager.h"

#include "battle/control/BattleManager.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"

void PvXManager::OnUpdate() {
  Auto.OnUpdate();
  if (!filling_) return;
  constexpr int perFrame = 5;
  auto& battle = *BattleManager::Instance;
  const auto waiting = [&](Battle::BattleCamp camp) { return !battle.GetArmyData(camp)->mWaitToWarTemps.empty(); };
  const auto camp = waiting(Battle::BattleCamp::CampBlue) ? Battle::BattleCamp::CampBlue : Battle::BattleCamp::CampYellow;
  // A frame serves one camp, blue first. If each call places one army, 7 blue and 3 yellow take
  // three frames: 5, 2 and 3.
  for (int i = 0; i < perFrame && waiting(camp); ++i) battle.AddArmyToFieldByType(camp);
  if (waiting(Battle::BattleCamp::CampBlue) || waiting(Battle::BattleCamp::CampYellow)) return;
  filling_ = false;
  OnReadyFinished_AllCamp();
}

void PvXManager::endFight() { BattleManager::Instance->endFight(); }

void PvXManager::GoIdle(Formation& ft) { ft.go<FormationIdle>(); }
void PvXManager::SetToFailing(Formation& ft) { ft.go<FormationFailing>(); }
