/*
 * Runs a tower that fights on its own. Initialization() subscribes onUpdate() to the battle's
 * updates. Each update drops a target that has fallen or left the range, searches for a new one if
 * there is none, and then attacks. Once ReduceHP() has brought the hit points to 0, updates do
 * nothing.
 */
#include "battle/control/Bartizan.h"

#include <algorithm>
#include <glm/geometric.hpp>

#include "battle/control/BattleAuxiliary.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/units/Formation.h"
#include "battle/view/GameActorLogic.h"
#include "battle/view/effects/effect_pool.h"
#include "engine/engine.h"
#include "resources/MusicManager.h"

void Bartizan::Initialization(Battle::BattleCamp camp, ScenePoint* place) {
  mCamp = camp;
  place_ = place;
  if (auto* actor = node().get<GameActorLogic>()) actor->mBattleLogic.mBartizan = this;
  BattleManager::Instance->mBattleOnUpdate.add(scope(), [this] { onUpdate(); });
}

void Bartizan::ReduceHP(int hurt) {
  // Further hits on a fallen tower end here, so the sound, ruins and dust are triggered only once.
  if (!alive()) return;
  mCurrentHP = std::max(mCurrentHP - hurt, 0);
  if (alive()) return;
  MainManager::Music().Play("battle_genericskill_wall_die");
  node().setActive(false);
  if (place_) place_->fall();
  if (auto* dust = effect_pool::take("eff_chengmen_hit")) {
    dust->setWorldPosition(node().worldPosition());
    effect_pool::release(dust, 1);
  }
}

void Bartizan::onUpdate() {
  if (!alive()) return;
  if (mTargetObject && (!mTargetObject->alive() || distanceTo(*mTargetObject) > mAttackRange)) mTargetObject = nullptr;
  if (!mTargetObject) ProcessFindTarget();
  if (mTargetObject) Fighting();
}

float Bartizan::distanceTo(const Formation& army) const { return glm::distance(army.mFlockCenter(), node().worldPosition()); }

void Bartizan::ProcessFindTarget() {
  // Starting at the range excludes armies at or beyond it. At equal distances, the earlier army in
  // the list wins.
  float nearest = mAttackRange;
  for (const auto& army : BattleManager::Instance->FightingTroops(opposite(mCamp)))
    if (army && army->alive() && distanceTo(*army) < nearest) {
      mTargetObject = army;
      nearest = distanceTo(*army);
    }
}

// Runs in each frame while the tower has a target. Shoots every `Asp` seconds.
void Bartizan::Fighting() {
  // The count grows only while there is a target, and a change of target doesn't reset it.
  if (mNowAttackCD >= Asp) {
    mNowAttackCD = 0;
    BattleAuxiliary::doAttack(*this, *mTargetObject);
    if (auto* actor = node().get<GameActorLogic>()) actor->mBattleLogic.NormalAttack();
  }
  mNowAttackCD += float(engine().deltaTime());
}
