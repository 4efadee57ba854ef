// Functions of BattleManager that find armies, bring them onto the field, and remove fallen ones.
#include <algorithm>

#include "battle/control/BattleAuxiliary.h"
#include "battle/control/BattleManager.h"
#include "battle/units/Formation.h"
#include "battle/units/SkillManager.h"
#include "data/tables/battles.h"
#include "engine/log.h"

using namespace Battle;

// Slot 0 holds the blue army and slot 1 the yellow one, the same indexing that GetArmyData uses.
// An army already stored for that camp is destroyed.
void BattleManager::AddPlayerToCache(std::unique_ptr<BattleArmyData> army) {
  armies_[army->Camp == BattleCamp::CampYellow] = std::move(army);
}

BattleArmyData* BattleManager::GetSlefArmyData() const {
  return GetArmyData(gBattleInfo.gUserADCampType == ADCampType::Def ? BattleCamp::CampYellow : BattleCamp::CampBlue);
}
BattleArmyData* BattleManager::GetEnemyArmyData() const { return GetArmyData(opposite(GetSlefArmyData()->Camp)); }

// Only the yellow army's PUID is compared. An id that belongs to neither side therefore yields the
// blue army, not null, and the yellow army must already be stored.
BattleArmyData* BattleManager::GetfArmyDataByPUID(std::int64_t puid) const {
  return GetArmyData(GetArmyData(BattleCamp::CampYellow)->PUID == puid ? BattleCamp::CampYellow : BattleCamp::CampBlue);
}

// Looks only at groups on the field and returns null if none has a formation. With equal soldier
// counts the earlier group wins, because the comparison is strict.
Formation* BattleManager::GetFormatonForMaxHP(BattleCamp camp) const {
  Formation* strongest = nullptr;
  for (const auto* group : GetArmyData(camp)->mSoldierGroupList)
    if (auto* army = group->formation.get(); army && (!strongest || army->SoldiersNum() > strongest->SoldiersNum()))
      strongest = army;
  return strongest;
}

// Checks the armies of both sides, so both must be stored. The distance is measured to the centre
// of the flock: a general 1.4 away blocks the position, one exactly 1.5 away doesn't.
bool BattleManager::GetGeneralByPos(glm::vec3 pos, const Formation* but) const {
  constexpr float near = 1.5f;
  const auto standsThere = [&](const GroupInfo* group) {
    const auto* army = group->formation.get();
    return army && army != but && glm::distance(army->mFlockCenter(), pos) < near;
  };
  return std::ranges::any_of(armies_,
                             [&](const auto& army) { return std::ranges::any_of(army->mSoldierGroupList, standsThere); });
}

int BattleManager::GetPowerNumByCamp(const Formation& src) const {
  int generals = 0;
  for (const auto& group : GetArmyData(src.camp())->mAllSoldierMap)
    generals += group->soldierFormation.mBattleAttribute.CombatPower;
  // An army controlled by the computer takes the fixed strength of its stage row. Without such a
  // row, the sum of its generals' combat power counts, as for a player.
  return src.mSolFormatInfo->IsAI() && gBattleInfo.stage ? gBattleInfo.stage->Battleforce : generals;
}

// --- steps of a group

void BattleManager::AddArmyToFieldByType(BattleCamp camp) {
  auto& waiting = GetArmyData(camp)->mWaitToWarTemps;
  if (waiting.empty()) return;
  // The list holds pointers, so `next` stays valid after its entry is erased.
  auto& next = *waiting.front();
  waiting.erase(waiting.begin());
  OnAddFightScene(next);
}

void BattleManager::CreateSelfGeneral(std::int64_t id, glm::vec3 pos) { callReserve(*GetSlefArmyData(), id, pos); }
void BattleManager::CreateEnemyGeneral(std::int64_t id, glm::vec3 pos) { callReserve(*GetEnemyArmyData(), id, pos); }

void BattleManager::callReserve(BattleArmyData& army, std::int64_t id, glm::vec3 pos) {
  auto& reserves = army.mViceToWarTemps;
  const auto called = std::ranges::find(reserves, id, &GroupInfo::ID);
  if (called == reserves.end()) return logs::warning("general {} isn't a reserve general, or has already joined the battle", id);
  (*called)->birthPos = pos;
  // Has to come before the erase, which invalidates `called`. Leaving the reserves also means that
  // a second call with this id only logs the warning.
  army.mWaitToWarTemps.push_back(*called);
  reserves.erase(called);
  AddArmyToFieldByType(army.Camp);
}

void BattleManager::OnAddFightScene(GroupInfo& group) {
  auto& army = *GetArmyData(group.soldierFormation.mCamp);
  army.mSoldierGroupList.push_back(&group);
  auto& state = group.soldierFormation;
  // A group that already has a formation keeps it and its skills. The SkillManager refers to the
  // formation, so the formation has to be made first.
  if (!group.formation) {
    group.formation = Formation::Initialization(group);
    state.skillCtr = std::make_unique<SkillManager>(*group.formation);
  }
  state.mIsWar = true;
  // The group is already in the list, so the number passed counts it too: the first army on the
  // field gets 1.
  BattleAuxiliary::ArmyGoingFighting(group, int(army.mSoldierGroupList.size()));
  mEvents.OnCreated_OneArmy(*group.formation);
}

// Moves the group from the list of fighting armies to the list of dead ones. If the group is no
// longer listed as fighting, the function returns early, so a repeated call can't enter it among
// the dead twice.
void BattleManager::RemoveWarData(const Formation& ft) {
  std::erase(FightingTroops(ft.camp()), &ft);
  auto& army = *GetArmyData(ft.camp());
  const auto fallen = std::ranges::find(army.mSoldierGroupList, ft.ID, &GroupInfo::ID);
  if (fallen == army.mSoldierGroupList.end()) return;
  army.mSoldierDieList.push_back(*fallen);
  army.mSoldierGroupList.erase(fallen);
}
