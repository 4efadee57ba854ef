/*
 * Plays the sound and visual effect that belong to the troop type of the soldier's formation. A
 * shooter's arrow starts at once, while the sound, and the blow of other types, follow half a
 * second later. Effect nodes are borrowed from a pool and must be released to it.
 */
#include "battle/view/AttackEffectControl.h"

#include "app/random.h"
#include "battle/units/Formation.h"
#include "battle/units/Soldier.h"
#include "battle/view/GameActorLogic.h"
#include "battle/view/effects/ArcRender.h"
#include "battle/view/effects/effect_pool.h"
#include "engine/engine.h"
#include "resources/MusicManager.h"

namespace {

const char* blowOf(FormationType type) {
  switch (type) {
    using enum FormationType;
    case BuBing: return "eff_bubing_atack";
    case DunBing: return "eff_dunbing_atack";
    case QiangBing: return "eff_qiangbing_atack";
    case QiBing: return "eff_qi_qiangbing_atack";
    // Also serves GongBing, for which Play() uses this effect as the arrow.
    default: return "eff_gongbing_atack";
  }
}

}  // namespace

void AttackEffectControl::Play() const {
  const auto& general = mSoldier->mFormation->mLogic;
  const auto type = general ? general->curType : FormationType::None;
  const bool shoots = type == FormationType::GongBing;
  // A type without a sound name shows nothing at all. A shooter needs a target, because the
  // arrow's end point is read from it.
  if (!*assetsOf(type).sound || (shoots && !mSoldier->Target)) return;

  const auto sound = assetsOf(type).sound + std::to_string(Util::Random(1, 4));
  engine().scheduler.after(mSoldier->scope(), 0.5, [this, sound, blow = shoots ? "" : blowOf(type)] {
    MainManager::Music().Play(sound);
    // The soldier may have fallen during the delay; then the sound still plays, but no blow
    // appears. For shooters the name is empty, so nothing is taken from the pool.
    Node* const shown = *blow && !mSoldier->IsFrozen() ? effect_pool::take(blow) : nullptr;
    if (!shown) return;
    shown->setWorldPosition(mSoldier->node().worldPosition());
    shown->setWorldRotation(mSoldier->node().worldRotation());
    effect_pool::release(shown, 0.5);
  });
  if (!shoots) return;
  if (Node* const arrow = effect_pool::take(blowOf(type)))
    arrow->getOrAdd<ArrowRender>().SetMove(mSoldier->node().worldPosition(), mSoldier->Target->worldPosition(), 1, 5,
                                           [arrow] { effect_pool::release(arrow, 0.5); });
}
