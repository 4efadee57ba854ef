#pragma once
// Data that the screens for generals share, such as the filter. The generals themselves are in UserDataManager.
#include "data/UserDataManager.h"
#include "data/account.h"

struct WarriorFilter {            // 0 in an int field means any value
  int professionalKeyChoose = 0;  // troop type; 4 means siege engines
  int forcesKeyChoose = 0, starKeyChoose = 0;
  bool materialApart = true;  // true: generals that only serve as upgrade material belong to type 4, not to their own troop type

  bool admits(const CLS_WarriorInfo& warrior) const;
};

struct WarriorData {
  static WarriorData& Instance() { return account<WarriorData>(); }
  WarriorData();

  // --- the shown list: the player's generals that match the filter, in the order of UIDataManager::SetWarriorSort(). In the
  // market, the list leaves out generals that can't be sold (locked or bound). New data from the server updates the list.
  WarriorList WarPackShowWarriorData;
  WarriorFilter filter;
  void SetScreeningWarList();          // applies the filter again
  int indexOf(std::int64_t id) const;  // index in the shown list; -1 if the list doesn't contain the general

  std::int64_t CurWariorData = 0;  // id of the general whose details the screen Page_General shows; 0: none

  // --- the general who gets experience from items
  Warrior ImproveWarriorInfo;
  int WarriorLvBeforeUpgrade = 0;
  int WarriorUpgradeUsePropId = 0;  // id of the used item

  WarriorList AdvanceMateralList, UpgradedStarMateralList;  // generals that the player has selected as upgrade material

  CLS_EquipInfo ChooseEquipData;  // piece of equipment that the smithy's screen selects when it opens; id 0: none

  // --- the last battle that the server has started
  std::int64_t mBattleCode = 0;
  OrderedMap<std::int32_t, CLS_WarriorInfo> mDictBattleWarrior;  // the player's generals in the battle, keyed by position

  // Returns a general's attributes without his equipment and his bonds with other generals.
  static OrderedMap<std::int32_t, float> GetBaseProperty(const CLS_WarriorInfo& warrior);

private:
  Scope scope_;
};
