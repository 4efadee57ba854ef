#include "battle/units/GlobalBuff.h"

#include "battle/control/BattleManager.h"

bool GlobalBuff::IsUseing() const { return BattleManager::Instance->BuffCtr.IsUseing(buffId); }

void GlobalBuff::TryUseBuff(int buuseItemId, int configId) {
  --gCanUseCount;
  if (gFreeCount <= 0) return BattleManager::Instance->TryUseItem(buuseItemId, configId);
  --gFreeCount;
  BattleManager::Instance->mEvents.OnUseing_SkillBaging(configId);
}
