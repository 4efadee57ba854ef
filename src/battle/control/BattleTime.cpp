#include "battle/control/BattleTime.h"

#include "battle/control/BattleManager.h"
#include "engine/engine.h"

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
  isRun = false;
  BattleManager::Instance->GoBattleEnd();
}
