/*
 * Runs a battle against the computer directly on this client, so an action takes effect at once
 * instead of passing through the fight server. InitBattleData builds the blue army from the
 * player's generals and the yellow one from a stage row or from lists of generals, then hands both
 * to BattleManager. From then on OnUpdate does the shared work of a frame and, at a fixed
 * interval, lets CheckAIArmy bring in a yellow reserve.
 */
#include "battle/control/PveMode.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/random.h"
#include "battle/control/BattleAuxiliary.h"
#include "battle/control/BattleManager.h"
#include "battle/control/army_building.h"
#include "battle/control/battle_scene.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/SkillManager.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/lord.h"
#include "data/tables/battles.h"
#include "engine/engine.h"
#include "engine/split.h"
#include "ui/GameGotoManager.h"

using namespace Battle;

// --- armies

namespace {

// The builders in army_building return null if the table has no row for the general. Such a
// general is left out here, so the army never receives an empty group.
void addTo(BattleArmyData& army, std::unique_ptr<GroupInfo> group) {
  if (group) army.add(std::move(group));
}

void addMonster(BattleArmyData& army, int id, int position, std::optional<std::int64_t> troops = {}) {
  // An id without a monster row adds nothing. The group's number is the current size plus 1, so
  // the groups are numbered 1, 2, 3 without gaps, even after a skipped monster.
  if (const auto* row = ConfigUtil::mConfigMonsterData[id])
    addTo(army, army_building::monster(*row, int(army.mAllSoldierMap.size()) + 1, position, int(troops.value_or(row->Army))));
}

void addOpponent(BattleArmyData& army, const CLS_WarriorInfo& general, int position) {
  addTo(army, army_building::general(general, position, ADCampType::Def, ControlType::Bot));
}

// Adds to the existing value, so it must run once per army, after the last group has been added.
void sumPower(BattleArmyData& army) {
  for (const auto& group : army.mAllSoldierMap) army.mCombatPowerMax += group->eneral.mCombatPower;
}

std::unique_ptr<BattleArmyData> ownArmy(const BattleInitData& data) {
  auto army = std::make_unique<BattleArmyData>();
  army->Camp = BattleCamp::CampBlue;
  for (const auto& [position, general] : data.ListWarrior)
    addTo(*army, army_building::general(general, position, ADCampType::Act, ControlType::Player));
  sumPower(*army);
  army->ArmyName = lord().Name;
  return army;
}

std::unique_ptr<BattleArmyData> enemyArmy(BattleType type, const ConfigStage* stage, const BattleInitData& data) {
  auto army = std::make_unique<BattleArmyData>();
  army->Camp = BattleCamp::CampYellow;
  // Without a stage the opponents are generals. The arena list brings its own positions; otherwise
  // the position is the number of generals added so far, so the first one stands at 0.
  if (!stage) {
    if (type == BattleType::Arena)
      for (const auto& [position, general] : data.ListWarriorEnemy) addOpponent(*army, general, position);
    else
      for (const auto& general : data.ListWarriorOther) addOpponent(*army, general, int(army->mAllSoldierMap.size()));
    sumPower(*army);
    army->ArmyName = MainManager::Goto().mTmpString;
    return army;
  }
  if (type == BattleType::CityToNPC) {
    // The troops come from the message and replace the Army value of the monster's row. MonsterUid
    // 1 stands at position 0.
    for (const auto& [uid, monster] : data.cityNPC.CampNpc.DictMonster)
      addMonster(*army, monster.MonsterId, monster.MonsterUid - 1, monster.Hp);
  } else if (type != BattleType::CityToWall) {  // walls have no army
    // The text "101_1|102_3" puts monster 101 at position 0 and monster 102 at position 2. An
    // entry that does not give exactly two numbers is skipped.
    for (const auto entry : split(stage->Name, '|'))
      if (const auto parts = splitInts(entry, '_'); parts.size() == 2) addMonster(*army, parts[0], parts[1] - 1);
  }
  // The stage supplies the total power. sumPower would not work here, because
  // army_building::monster sets no combat power.
  army->mCombatPowerMax = stage->Battleforce;
  army->ArmyName = type == BattleType::Arena ? MainManager::Goto().mTmpString : LanguageManager::GetTextByKey(stage->EnemyName);
  return army;
}

}  // namespace

void PveMode::InitBattleData(const BattleInitData& rData) {
  auto& battle = *BattleManager::Instance;
  const auto* stage = battle.gBattleInfo.stage = GetConfigStage(battle.GetBattleType(), rData);
  // EnterCd is in milliseconds, so 3000 becomes 3 seconds. Without a stage, checkTime keeps the
  // value it had.
  if (stage) checkTime = float(stage->EnterCd) * 0.001f;
  battle.AddPlayerToCache(ownArmy(rData));
  battle.AddPlayerToCache(enemyArmy(battle.GetBattleType(), stage, rData));
}

// --- field

void PveMode::OnReadyFinished_AllCamp() { BattleManager::Instance->mEvents.OnReadyFinished_Battlefield(); }

void PveMode::OnUpdate() {
  PvXManager::OnUpdate();
  checkDtime += float(engine().deltaTime());
  if (checkDtime < checkTime) return;
  checkDtime = 0;
  CheckAIArmy();
}

// If the computer has few armies on the field, adds one of its reserve generals, chosen at random.
void PveMode::CheckAIArmy() const {
  constexpr std::size_t enough = 5;
  auto& battle = *BattleManager::Instance;
  const auto& army = *battle.GetArmyData(BattleCamp::CampYellow);
  // With 5 groups on the field a reserve still enters; with 6 it does not. The test for an empty
  // reserve must come before an index is drawn from it.
  if (!battle.IsBattleIng() || army.mSoldierGroupList.size() > enough || army.mViceToWarTemps.empty()) return;
  const auto next = std::size_t(Util::Random(0, int(army.mViceToWarTemps.size())));
  battle.CreateEnemyGeneral(army.mViceToWarTemps[next]->ID, glm::vec3(0));  // zero: at a spawn point
}

void PveMode::CreateGeneral(std::int64_t id, glm::vec3 pos) {
  BattleManager::Instance->HideFormationBirthRange();
  BattleManager::Instance->CreateSelfGeneral(id, pos);
}

Node* PveMode::ShowBirthRange() { return BattleManager::Instance->EffectCtr.SetRangePve(); }

// --- actions of armies

void PveMode::LockTarget(Formation& ft, Formation& target) {
  ft.setTargetPos(&target);
  ft.go<FormationMove>();
}

void PveMode::TryFocusTarget(std::int64_t formationId) {
  auto& battle = *BattleManager::Instance;
  auto* target = battle.GetFormationById(formationId, BattleCamp::CampYellow);
  if (!target) return;
  battle.EffectCtr.ShowFocusEffect(*target);
  // Armies that are not alive must be skipped, because LockTarget would pull them out of their
  // current state and make them march.
  for (const auto* group : battle.GetOwnFightingList())
    if (group->formation && group->formation->alive()) LockTarget(*group->formation, *target);
}

void PveMode::UseSkill(Formation& src, int id) { src.mSolFormatInfo->skillCtr->UseSkill(id); }
void PveMode::UseSkillCompel(Formation& src, SkillInfo& skill) { src.mSolFormatInfo->skillCtr->UseSkillCompel(skill); }

void PveMode::TriggerBuff(Formation& src, const std::vector<Formation*>& needHurt, int buffId, BuffMountType montType) {
  src.SetOneBuff(needHurt, buffId, montType);
}

void PveMode::DispelBuff(Formation& ft, int type) { BattleManager::Instance->BuffCtr.DispelBuffByType(ft, type); }

void PveMode::UseInspireBuff(int configId) {
  auto& battle = *BattleManager::Instance;
  battle.gInspire.UseInspireBuff(configId);
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_OnInspireStart,
                                 InspireStart{battle.GetSlefArmyData()->Camp, configId});
}

void PveMode::DoAttckHP(Formation& src, Formation& target, AttackResultType type, int hp) {
  BattleAuxiliary::DoAttackByHp(&src, target, type, hp);
}

void PveMode::DoAddHP(Formation& target, AttackResultType type, int hp) {
  // An army that has fallen stays without soldiers, even if its last hits heal it.
  if (!target.mSolFormatInfo->IsCanRecovery || target.CurrentState()->State() == FState::Fail) return;
  // The event reports what AddHp returns, not the requested amount, and names no source army.
  BattleManager::Instance->mEvents.OnChange_FormationHP(target, type, target.attribute().AddHp(hp), nullptr);
}
