#pragma once
// State that the screens for generals share. The generals are in UserDataManager.
#include "data/UserDataManager.h"
#include "data/account.h"

struct WarriorFilter {            // 0 in a field accepts all values
  int professionalKeyChoose = 0;  // type of soldiers; 4: siege engines and material generals
  int forcesKeyChoose = 0, starKeyChoose = 0;
  bool materialApart = true;  // false: material generals are filtered by their type of soldiers, like others

  bool admits(const CLS_WarriorInfo& warrior) const;
};

struct WarriorData {
  static WarriorData& Instance() { return account<WarriorData>(); }
  WarriorData();

  // --- the pack: generals of the player that pass the filter, in the order of all lists. New data from the server updates it.
  WarriorList WarPackShowWarriorData;
  WarriorFilter filter;
  void SetScreeningWarList();          // applies the filter again
  int indexOf(std::int64_t id) const;  // -1 if the pack doesn't contain the general

  std::int64_t CurWariorData = 0;  // id of the general that the general screen shows; 0: none

  // --- the general who gets experience from items
  Warrior ImproveWarriorInfo;
  int WarriorLvBeforeUpgrade = 0;
  int WarriorUpgradeUsePropId = 0;  // id of the used item

  WarriorList AdvanceMateralList, UpgradedStarMateralList;  // generals selected to be used up

  CLS_EquipInfo ChooseEquipData;  // equipment that the smithy should open; id 0: none

  // --- the last battle that the server has started
  std::int64_t mBattleCode = 0;
  OrderedMap<std::int32_t, CLS_WarriorInfo> mDictBattleWarrior;  // generals in the battle, keyed by position

  // Returns a general's attributes without his equipment and his bonds with other generals.
  static OrderedMap<std::int32_t, float> GetBaseProperty(const CLS_WarriorInfo& warrior);

private:
  Scope scope_;
};
