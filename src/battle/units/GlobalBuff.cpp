/*
 * Counts the uses of a buff that works on a whole side, and passes its effect to the battle's
 * BuffCtr. TryUseBuff() only keeps the counts and raises an event or sends a request; the other
 * Use methods apply the effect. They look up the buff's row by id and do nothing if there is none.
 */
#include "battle/units/GlobalBuff.h"

#include "battle/control/BattleManager.h"
#include "battle/screens/SolSoldierHpItem.h"
#include "battle/units/Formation.h"
#include "data/ConfigUtil.h"
#include "data/tables/skills.h"
#include "handlers/BattleEntry.h"

bool GlobalBuff::IsUseing() const { return BattleManager::Instance->BuffCtr.IsUseing(buffId); }

void GlobalBuff::TryUseBuff(int buuseItemId, int configId) {
  --gCanUseCount;
  // With gFreeCount 1, the first call raises the local event, and the second sends the message,
  // which also needs a row for configId.
  if (gFreeCount > 0) {
    --gFreeCount;
    BattleManager::Instance->mEvents.OnUseing_SkillBaging(configId);
  } else if (ConfigUtil::mConfigBuffData[configId]) {
    GameMsgHandler::Send_C2G_Usesilkbag(buuseItemId, configId);
  }
}

void InspireBuff::UseInspireBuff(int configId) const {
  if (const auto* buff = ConfigUtil::mConfigBuffData[configId]) BattleManager::Instance->BuffCtr.AutoInspireBuff(*buff);
}
void InspireBuff::UseInspireEnemyBuff(int configId) const {
  if (const auto* buff = ConfigUtil::mConfigBuffData[configId]) BattleManager::Instance->BuffCtr.AddEnemyBuff(*buff);
}

void FocusBuff::UseFocusAttack(int configId) const {
  const auto* buff = ConfigUtil::mConfigBuffData[configId];
  if (!buff) return;
  for (const auto* group : BattleManager::Instance->GetEnemyArmyData()->mSoldierGroupList)
    if (group->formation && group->formation->mSoldierHpItem) group->formation->mSoldierHpItem->ShowFocus();
  BattleManager::Instance->BuffCtr.AutoFocusBuff(*buff);
}

void FocusBuff::HideAllFocus() const {
  for (const auto* group : BattleManager::Instance->GetEnemyArmyData()->mSoldierGroupList)
    if (group->formation && group->formation->mSoldierHpItem) group->formation->mSoldierHpItem->HideFocus();
}
