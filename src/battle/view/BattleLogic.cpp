/*
 * Turns the events of a battle into visible action for one model. CreateSoldiers fills
 * soldierAimList, and that list then decides how Hit and NormalAttack behave: without soldiers,
 * nobody falls and the general's own attack script is used. Both NormalSkill overloads store their
 * targets first and then go through play, which picks a scripted action or a plain fallback.
 * Timing and hits are reported to the caller through callbacks; no damage is calculated here.
 */
#include "battle/view/BattleLogic.h"

#include "app/ground_plane.h"
#include "app/random.h"
#include "battle/control/Bartizan.h"
#include "battle/units/Formation.h"
#include "battle/view/GameActorLogic.h"
#include "battle/view/GameConfigManager.h"
#include "battle/view/actions/CharaAction.h"
#include "battle/view/effects/ArcRender.h"
#include "battle/view/effects/effect_pool.h"
#include "data/ConfigUtil.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "engine/engine.h"
#include "engine/format.h"
#include "engine/rotation.h"
#include "engine/world/layers.h"
#include "resources/CacheTempManager.h"

// CreateSoldiers gives the soldiers the layer that the general has at that moment, so this has to
// run first if they are to share the layer set here.
void BattleLogic::Init() { mLogic.node().setLayer(world::layers::number("BattleModel")); }

// Looks for a target in a fixed order: the army that this army attacks, then the tower that it
// attacks, then the army that this tower attacks. Returns null if there is none, so callers must
// check.
GameActorLogic* BattleLogic::GetTargetObj() const {
  if (mFormation && mFormation->mTargetObject) return mFormation->mTargetObject->mLogic.get();
  if (mFormation && mFormation->mTargetBart) return mFormation->mTargetBart->node().get<GameActorLogic>();
  return mBartizan && mBartizan->mTargetObject ? mBartizan->mTargetObject->mLogic.get() : nullptr;
}

// --- soldiers -----------------------------------------------------------------------------------------------------------

// Creates the soldiers in centred rows behind the general.
void BattleLogic::CreateSoldiers() {
  if (!soldierAimList.empty() || mLogic.Formation.empty()) return;
  mLogic.curType = GameConfigManager::GetSoldierType(mLogic.soldierType);
  soldModel = soldierModel(mLogic.curType, mFormation ? mFormation->camp() : Battle::BattleCamp::CampBlue);
  auto* figure = CacheTempManager::Instance().GetResobj(soldModel);
  if (!figure) return logs::once(logs::Kind::Error, mLogic.resName + "没有加载资源");

  const auto& general = mLogic.node();
  figure->setLayer(general.layer);
  for (std::size_t row = 0; row < mLogic.Formation.size(); ++row) {
    // Each entry is the number of soldiers in one row. Text that isn't a number counts as 0, which
    // leaves a gap of one row, because the depth depends on the row's index.
    const int inRow = parseInt(mLogic.Formation[row]).value_or(0);
    for (int i = 0; i < inRow; ++i) {
      auto& soldier = figure->copy(engine().activeScene());
      soldier.name = fmt::format("{}|{}", row, i);
      // Centres the row on the general: with 4 soldiers, the factors of columnSpacing are -1.5,
      // -0.5, 0.5 and 1.5. Row 0 stands 1 unit behind him, and each further row is rowSpacing
      // deeper.
      const glm::vec3 place((float(i) - float(inRow - 1) / 2) * mLogic.columnSpacing, 0, -1 - float(row) * mLogic.rowSpacing);
      soldier.setWorldPosition(general.worldPosition() + general.worldRotation() * place);
      soldier.setWorldRotation(general.worldRotation());
      soldierAimList.emplace_back(soldier);
    }
  }
  // The loaded figure was only the pattern for the copies and would otherwise stay in the scene as
  // an extra soldier.
  figure->destroy();
}

void BattleLogic::Hit() {
  if (!mFormation || soldierAimList.empty()) return;
  const int most = mFormation->attribute().MaxHp(), now = mFormation->attribute().CurrentHP();
  if (preHp == 0) preHp = most;
  // Small losses add up, because preHp only changes when soldiers fall. With a maximum of 1000 HP,
  // a drop from 1000 to 850 shows nothing, but a later drop to 790 does, and counting restarts at
  // 790.
  if (float(preHp - now) < 0.2f * float(most)) return;
  preHp = now;
  // The same soldier can be drawn more than once. The figures that fall are extra ones, so the
  // rows keep their size.
  for (int left = now == 0 ? 10 : Util::Random(3, 6); left > 0; --left)
    if (const auto& soldier = *Util::RandomOf(soldierAimList)) throwOff(*soldier);
}

// Lets a pooled copy of the soldier's model fly off and die, starting where the soldier stands.
// The soldier's own node isn't changed.
void BattleLogic::throwOff(const Node& soldier) const {
  Node* const falling = effect_pool::take(soldModel);
  if (!falling) return;
  PlayerAnimation clips;
  clips.Init(falling->getBelow<world::Animator>());
  clips.Play("die", {}, true);
  const auto turned = rotation::fromDegrees({0, Util::Random(-180, 180), 0});
  // The landing point lies in the random direction of `turned`, at a random distance between 5 and
  // 10 units.
  const auto from = soldier.worldPosition(), to = from + turned * glm::vec3(0, 0, Util::Random(5, 10));
  falling->getOrAdd<ParabolicRender>().SetMove(from, to, 1, 0, [falling, turned] {
    falling->setWorldRotation(turned);  // lays the soldier flat on the ground; he was tilted while he flew through the air
    effect_pool::release(falling, 1);
  });
}

// --- actions ------------------------------------------------------------------------------------------------------------

void BattleLogic::Move() { mLogic.PlayAim("run"); }

// Plays the effects and sounds of a normal attack. An army with soldiers uses the script of its troop type. Other models, such as
// towers, have their own scripts.
void BattleLogic::NormalAttack() {
  // The script is chosen at the first attack and then kept, so soldiers must exist by then for the
  // troop type's script to be used. If loading fails, mAction stays empty and the next attack
  // tries again.
  if (!mAction) {
    const auto family = soldierAimList.empty() ? CharaConfigType::Hero : CharaConfigType::Formation;
    const auto script = ActorAtkInfo::Import(soldierAimList.empty() ? mLogic.resName : assetsOf(mLogic.curType).name, family);
    if (!script) return;
    mAction = std::make_shared<CharaAction>(mLogic, script, family);
  }
  mAction->PlayEffect(mAction->actionInfo->comboList);
}

// `targets` must contain at least one army, because the general turns towards the first one.
void BattleLogic::NormalSkill(int id, const std::vector<Formation*>& targets, std::function<void()> complete,
                              SkillTriggerHandle hit) {
  tFormation.assign(targets.begin(), targets.end());
  tCitys = nullptr;
  play(id, targets.front()->mFlockCenter(), std::move(complete), hit);
}

// Clears the armies of the previous skill, so that only the wall counts as a target.
void BattleLogic::NormalSkill(int id, Node& wall, std::function<void()> complete, SkillTriggerHandle hit) {
  tFormation.clear();
  tCitys = wall;
  play(id, wall.worldPosition(), std::move(complete), hit);
}

// If the skill is unknown or the model has no army, `complete` is called at once and `hit` isn't
// called, so a caller that waits for the end doesn't get stuck.
void BattleLogic::play(int skill, glm::vec3 at, std::function<void()> complete, const SkillTriggerHandle& hit) {
  constexpr int longForm = 2;
  const auto* row = ConfigUtil::mConfigSkillData[skill];
  if (!row || !mFormation) return complete();
  Util::LookTarget(mLogic.node(), at);
  const bool isShort = mFormation->general().AtkType != longForm;
  // `complete` is passed as a copy here, because the fallback below still needs it if the script
  // can't be loaded.
  if (row->SkillTemplate && StartSkillBuff(row->SkillTemplate, isShort, complete, hit)) return;
  // A skill without a script hits once, after half of its duration.
  mLogic.Anima.Play("atk1");
  // A skill with a Time of 3 hits after 1.5 seconds and completes after 3.
  hit(float(row->Time) / 2);
  engine().scheduler.after(mLogic.scope(), row->Time, std::move(complete));
}

bool BattleLogic::StartSkillBuff(int script, bool isShort, std::function<void()> complete, SkillTriggerHandle hit) {
  // Each script is imported once and then reused. A failed import leaves a null entry, so the next
  // call tries again.
  auto& info = skillScripts_[script];
  if (!info) info = ActorAtkInfo::Import(std::to_string(script), CharaConfigType::SkillAndBuff);
  if (!info) return false;
  std::make_shared<CharaAction>(mLogic, info, CharaConfigType::SkillAndBuff)
      ->Play(isShort ? info->comboList : info->moveList, std::move(complete), std::move(hit));
  return true;
}
