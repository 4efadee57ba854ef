#include "battle/control/AutoBuattleAI.h"

#include "battle/control/BattleManager.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "engine/engine.h"

void AutoBuattleAI::OnUpdate() {
  if (!isAutoBattle) return;
  if (mNowAttackCD >= 1) {
    mNowAttackCD = 0;
    CheckAngerSkill();
  }
  mNowAttackCD += float(engine().deltaTime());
}

// Finds the player's first army whose anger skill is ready. (This skill needs full anger.) Uses the skill if the army is fighting
// and isn't confused.
void AutoBuattleAI::CheckAngerSkill() const {
  auto& battle = *BattleManager::Instance;
  for (const auto* group : battle.GetOwnFightingList()) {
    const auto& state = group->soldierFormation;
    if (!group->formation || state.IsSilent) continue;
    auto& army = *group->formation;
    const auto* skill = state.skillCtr->GetAngerSkillInfo();
    if (!skill || !state.mBattleAttribute.IsAngerFull() || !skill->IsIdle() || !army.alive()) continue;

    const bool aims = army.mTargetObject || army.mTargetCitadel;
    const auto* doing = army.CurrentState();
    if (aims && doing && doing->State() == FState::Figthing && !state.IsConfusionIng) battle.gPvxCtr->UseSkill(army, skill->ID);
    return;
  }
}
