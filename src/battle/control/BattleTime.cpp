/*
 * Counts a battle down from its full length and ends it at zero, while pause and speed-up act on
 * the engine's time scale and the chosen speed is kept in the preferences.
 */
#include "battle/control/BattleTime.h"

#include <algorithm>

#include "battle/control/BattleManager.h"
#include "data/UserDataManagerClient.h"
#include "engine/engine.h"
#include "engine/preferences.h"

void BattleTime::BeginTimer() {
  currentTime = maxTime;
  isRun = true;
}

void BattleTime::OnUpdate() {
  if (isRun) currentTime -= float(engine().deltaTime());
}

void BattleTime::OnLateUpdate() {
  if (!isRun || currentTime > 0) return;
  currentTime = 0;
  // Cleared first, so that the battle is ended once for each BeginTimer().
  isRun = false;
  BattleManager::Instance->GoBattleEnd();
}

void BattleTime::PauseBattle() const { engine().timeScale = 0; }

void BattleTime::ContinueBatle() const {
  engine().timeScale = 1;
  if (gIsCanSpeedUp) SetBattleSpeed();
}

// --- speed, a setting of each player

namespace {

std::string speedKey() { return fmt::format("{}_battlespeedindex", UserDataManagerClient::GetPuid()); }

}  // namespace

int BattleTime::GetSpeedUpIndex() const { return std::clamp(preferences().getInt(speedKey()), 0, int(gSpeedList.size()) - 1); }
void BattleTime::SetBattleSpeed() const { engine().timeScale = gSpeedList[std::size_t(GetSpeedUpIndex())]; }
// Only stores the index, 0 to 1 or 1 back to 0; the time scale changes at the next
// SetBattleSpeed().
void BattleTime::SetNextSpeed() const { preferences().setInt(speedKey(), (GetSpeedUpIndex() + 1) % int(gSpeedList.size())); }
