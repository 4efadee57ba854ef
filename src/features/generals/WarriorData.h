#pragma once
// What the screens of the generals hand on to each other. The generals themselves are the player's: UserDataManager.
#include <vector>

#include "data/UserDataManager.h"
#include "data/account.h"

struct WarriorData {
  static WarriorData& Instance() { return account<WarriorData>(); }

  // --- the general who is given items to learn from
  Warrior ImproveWarriorInfo;
  int WarriorLvBeforeUpgrade = 0;
  int WarriorUpgradeUsePropId = 0;  // the item

  WarriorList AdvanceMateralList, UpgradedStarMateralList;  // chosen to be used up

  CLS_EquipInfo ChooseEquipData;  // the piece that the smithy is to enhance; without an id: none

  // --- the battle that the server has opened last
  std::int64_t mBattleCode = 0;
  OrderedMap<std::int32_t, CLS_WarriorInfo> mDictBattleWarrior;  // by position

  // --- equipment that nobody wears
  std::vector<CLS_EquipInfo> warEquipList;
  OrderedMap<int, std::vector<CLS_EquipInfo>> WarEquipData;  // by EEquipType
  void WarEquipDataClassify(const OrderedMap<std::int64_t, CLS_EquipInfo>& pieces);
};
