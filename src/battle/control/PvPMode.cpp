#include "battle/control/PvPMode.h"

#include "battle/control/BattleManager.h"
#include "battle/control/BattleServerManager.h"
#include "battle/control/army_building.h"
#include "battle/control/battle_scene.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "data/UserDataManagerClient.h"
#include "engine/engine.h"

using namespace Battle;

namespace {

// Sends an input with the army id 0, because it doesn't command one particular army on the field. For example, it can order all
// armies to attack the same enemy.
void send(const PlayerInput& input) { BattleManager::Instance->SyncCtr.SendInput(0, input); }

// Sends an input for an army of this player. Ignores the other player's armies, because his client sends their inputs.
void send(const Formation& army, const PlayerInput& input) {
  if (army.IsSelf()) BattleManager::Instance->SyncCtr.SendInput(army.ID, input);
}

PlayerInput hpChange(InputType type, const Formation& target, int hp) {
  return PlayerInput{type}
      .AddKey("targetADCamp", int(target.mSolFormatInfo->mADCamp))
      .AddKey("target", target.ID)
      .AddKey("hp", hp);
}

std::unique_ptr<BattleArmyData> armyOf(const CLS_BattlePlayer& player, const BattleInitData::LineUp& lineUp, ADCampType side) {
  auto army = std::make_unique<BattleArmyData>();
  army->Camp = side == ADCampType::Act ? BattleCamp::CampBlue : BattleCamp::CampYellow;
  army->PUID = player.Puid;
  army->ArmyName = player.Name;
  for (const auto& [position, general] : lineUp)
    if (auto group = army_building::general(general, position, side, ControlType::Player)) {
      army->mCombatPowerMax += general.CombatPower;
      army->add(std::move(group));
    }
  return army;
}

}  // namespace

PvPMode::PvPMode()
    : PvXManager({.betweenPlayers = true,
                  .anyGoal = false,
                  .marchSpeed = Formation::marchSpeedBetweenPlayers,
                  .searchInterval = 1,
                  .marchReportTimeout = FormationMove::moveSendVal,
                  .minimumMarch = 1,
                  .soldiersFirstAttack = 0.5f}) {}

void PvPMode::InitBattleData(const BattleInitData& rData) {
  auto& battle = *BattleManager::Instance;
  const auto& [attacker, defender] = std::tie(rData.pvpData.BattlePlayerAtt, rData.pvpData.BattlePlayerDef);
  battle.gBattleInfo.stage = GetConfigStage(battle.GetBattleType(), rData);
  const bool attacks = attacker.Puid == UserDataManagerClient::GetPuid();
  battle.gBattleInfo.gUserADCampType = attacks ? ADCampType::Act : ADCampType::Def;
  battle.AddPlayerToCache(armyOf(attacker, rData.ListWarrior, ADCampType::Act));
  battle.AddPlayerToCache(armyOf(defender, rData.ListWarriorEnemy, ADCampType::Def));
}

// Reports that this client is ready. The battle begins when both clients are ready.
void PvPMode::OnReadyFinished_AllCamp() { BattleManager::Instance->SyncCtr.SendReady(); }

void PvPMode::CreateGeneral(std::int64_t id, glm::vec3 pos) {
  BattleManager::Instance->HideFormationBirthRange();
  send(PlayerInput{InputType::ViceUp}.AddKey("pos", pos).AddKey("warrioUid", id));
}

// Sends the end of the fight to the fight server, like an action. Both clients end the fight when the server forwards it, so both
// have applied the same hits before. If the connection is lost, this client ends the fight alone.
void PvPMode::endFight() {
  constexpr double timeout = 3;
  if (std::exchange(isEndSent_, true)) return;
  auto& camps = BattleManager::Instance->gCitadels;
  const auto fallen = camps.fallen(BattleCamp::CampBlue)     ? BattleCamp::CampBlue
                      : camps.fallen(BattleCamp::CampYellow) ? BattleCamp::CampYellow
                                                             : BattleCamp::Null;
  send(PlayerInput{InputType::None}.AddKey("camp", int(fallen)));
  const auto& battle = BattleManager::Instance;
  engine().scheduler.after(battle->scope(), timeout, [battle] { battle->endFight(); });
}

void PvPMode::OnEnded() { BattleServerManager::Instance().Dispose(); }

Node* PvPMode::ShowBirthRange() { return BattleManager::Instance->EffectCtr.SetBirthRangePVP(); }

void PvPMode::LockTarget(Formation& ft, Formation& target) { ft.order(target); }

void PvPMode::TryFocusTarget(std::int64_t formationId) {
  send(PlayerInput{InputType::FocusAttack}.AddKey("target", formationId));
}

void PvPMode::UseSkill(Formation& src, int id) {
  if (auto* skill = src.mSolFormatInfo->skillCtr->GetSkillInfoById(id); skill && skill->IsAnger()) {
    if (!skill->IsIdle()) return;
    skill->order();
  }
  send(src, PlayerInput{InputType::UseSkill}.AddKey("src", src.ID).AddKey("skill", id));
}
void PvPMode::UseSkillCompel(Formation& src, SkillInfo& skill) {
  send(src, PlayerInput{InputType::UseSkillCompel}.AddKey("src", src.ID).AddKey("skill", skill.ID));
}

void PvPMode::TriggerBuff(Formation& src, const std::vector<Formation*>& needHurt, int buffId, BuffMountType montType) {
  if (src.IsSelf()) src.SendBuff(needHurt, buffId, montType);
}
void PvPMode::DispelBuff(Formation& ft, int type) {
  if (ft.IsSelf()) ft.SendDispelBuffByType(type);
}

void PvPMode::UseInspireBuff(int configId) {
  const auto camp = BattleManager::Instance->GetSlefArmyData()->Camp;
  send(PlayerInput{InputType::InspireBuff}.AddKey("configId", configId).AddKey("camp", int(camp)));
}

// Sends the HP change if `src` belongs to this player. Otherwise the other player's client sends it.
void PvPMode::DoAttckHP(Formation& src, Formation& target, AttackResultType type, int hp) {
  if (!src.IsSelf()) return;
  send(hpChange(InputType::ComHP, target, hp)
           .AddKey("srcADCamp", int(src.mSolFormatInfo->mADCamp))
           .AddKey("srcft", src.ID)
           .AddKey("atkresult", int(type)));
}

void PvPMode::DoAddHP(Formation& target, AttackResultType, int hp) {
  if (target.IsSelf() && target.mSolFormatInfo->IsCanRecovery) send(hpChange(InputType::Treatment, target, hp));
}
