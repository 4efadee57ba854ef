/*
 * Sorts each new group into a list by its health and line-up position, while one other list owns
 * them all. Totals cover the owning list; the lookup searches only groups on the field.
 */
#include "battle/control/BattleArmyData.h"

#include <algorithm>

#include "battle/control/BattleManager.h"
#include "battle/units/Formation.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "data/UserDataManagerClient.h"

// Defined here because deleting the skills needs their complete types, which the header only
// declares.
SoldierFormationInfo::SoldierFormationInfo() = default;
SoldierFormationInfo::~SoldierFormationInfo() = default;

void BattleArmyData::add(std::unique_ptr<GroupInfo> group) {
  group->soldierFormation.mCamp = Camp;
  // Stays valid after the move below, because only the unique_ptr moves, not the group.
  group->soldierFormation.mBattleWarriorData = &group->eneral;
  group->soldierFormation.mFormationIndex = int(mAllSoldierMap.size()) + 1;
  const bool fallen = group->soldierFormation.mBattleAttribute.CurrentHP() == 0;
  (fallen                                      ? mSoldierDieList
   : group->posIndex < BattleInfo::gMainPosNum ? mWaitToWarTemps
                                               : mViceToWarTemps)
      .push_back(group.get());
  mAllSoldierMap.push_back(std::move(group));
}

int BattleArmyData::mArmyHp() const {
  int hp = 0;
  for (const auto& group : mAllSoldierMap) hp += group->soldierFormation.mBattleAttribute.CurrentHP();
  return hp;
}

int BattleArmyData::mArmyMax() const {
  int hp = 0;
  for (const auto& group : mAllSoldierMap) hp += group->soldierFormation.mBattleAttribute.MaxHp();
  return hp;
}

// The test for 0 keeps an unset id from matching a client id of 0.
bool BattleArmyData::IsSelf() const { return PUID != 0 && PUID == UserDataManagerClient::GetPuid(); }

Formation* BattleArmyData::FindFormation(std::int64_t warrioUid) const {
  const auto found = std::ranges::find(mSoldierGroupList, warrioUid, &GroupInfo::ID);
  return found == mSoldierGroupList.end() ? nullptr : (*found)->formation.get();
}
