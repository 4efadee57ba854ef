#include "battle/view/BattleLogic.h"

#include "app/ground_plane.h"
#include "battle/units/Formation.h"
#include "battle/view/GameActorLogic.h"
#include "data/ConfigUtil.h"
#include "data/tables/battles.h"
#include "data/tables/skills.h"
#include "engine/engine.h"
#include "engine/format.h"
#include "resources/CacheTempManager.h"

// They stand behind the general, row by row, each row centred.
void BattleLogic::CreateSoldiers() {
  if (!soldierAimList.empty() || !mFormation) return;
  const auto* soldiers = mFormation->mSolFormatInfo->mBattleWarriorData->mSoldierInfo;
  const bool blue = mFormation->camp() == Battle::BattleCamp::CampBlue;
  auto* figure = soldiers ? CacheTempManager::Instance().GetResobj(soldiers->Model + (blue ? "_b" : "_r")) : nullptr;
  if (!figure) return;
  const auto& general = mLogic.node();
  float back = 1;
  for (const auto& row : mLogic.Formation) {
    const int inRow = parseInt(row).value_or(0);
    for (int i = 0; i < inRow; ++i) {
      auto& soldier = figure->copy(engine().activeScene());
      const auto aside = (float(i) - float(inRow - 1) / 2) * mLogic.columnSpacing;
      soldier.setWorldPosition(general.worldPosition() + general.worldRotation() * glm::vec3(aside, 0, -back));
      soldier.setWorldRotation(general.worldRotation());
      soldierAimList.emplace_back(soldier);
    }
    back += mLogic.rowSpacing;
  }
  figure->destroy();
}

void BattleLogic::PlayAim(const std::string& clip) { mLogic.PlayAim(clip); }
void BattleLogic::NormalAttack() { mLogic.PlayAim(mLogic.mAtkList.empty() ? "atk1" : mLogic.mAtkList.front()); }
void BattleLogic::Hit() {}

void BattleLogic::NormalSkill(int id, const std::vector<Formation*>& targets, std::function<void()> complete, SkillTriggerHandle hit) {
  play(id, targets.front()->mFlockCenter(), std::move(complete), hit);
}
void BattleLogic::NormalSkill(int id, Node& wall, std::function<void()> complete, SkillTriggerHandle hit) {
  play(id, wall.worldPosition(), std::move(complete), hit);
}

// One blow, in the middle of the skill's time.
void BattleLogic::play(int skill, glm::vec3 at, std::function<void()> complete, const SkillTriggerHandle& hit) {
  const auto* row = ConfigUtil::mConfigSkillData[skill];
  if (!row) return complete();
  Util::LookTarget(mLogic.node(), at);
  NormalAttack();
  hit(float(row->Time) / 2);
  engine().scheduler.after(mLogic.scope(), row->Time, std::move(complete));
}
