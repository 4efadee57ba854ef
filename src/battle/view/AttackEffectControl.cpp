#include "battle/view/AttackEffectControl.h"

#include "app/random.h"
#include "battle/units/Formation.h"
#include "battle/units/Soldier.h"
#include "battle/view/GameActorLogic.h"
#include "battle/view/effects/ArcRender.h"
#include "battle/view/effects/effect_pool.h"
#include "engine/engine.h"
#include "resources/MusicManager.h"

void AttackEffectControl::Play() const {
  const auto& general = mSoldier->mFormation->mLogic;
  const auto arm = general ? general->curType : FormationType::None;
  const bool shoots = arm == FormationType::GongBing;
  if (!*armOf(arm).sound || (shoots && !mSoldier->Target)) return;

  const auto sound = armOf(arm).sound + std::to_string(Util::Random(1, 4));
  engine().scheduler.after(mSoldier->scope(), 0.5, [sound] { MainManager::Music().Play(sound); });
  if (Node* arrow = shoots ? effect_pool::take("eff_gongbing_atack") : nullptr)
    arrow->getOrAdd<ArrowRender>().SetMove(mSoldier->node().worldPosition(), mSoldier->Target->worldPosition(), 1, 5,
                                           [arrow] { effect_pool::release(arrow, 0.5); });
}
