#pragma once
// What the screens of the generals hand on to each other. The generals themselves are the player's: UserDataManager.
#include "data/UserDataManager.h"
#include "data/account.h"

struct WarriorFilter {            // 0 in any of these: all
  int professionalKeyChoose = 0;  // an arm; 4 also stands for material
  int forcesKeyChoose = 0, starKeyChoose = 0;
  bool materialApart = true;  // else material counts by its arm, too

  bool admits(const CLS_WarriorInfo& warrior) const;
};

struct WarriorData {
  static WarriorData& Instance() { return account<WarriorData>(); }
  WarriorData();

  // --- the pack: the player's generals in the order that rosters show, as far as the player wants to see them. It follows
  // whatever the server tells.
  WarriorList WarPackShowWarriorData;
  WarriorFilter filter;
  void SetScreeningWarList();          // after another choice, or with the pack open for something else
  int indexOf(std::int64_t id) const;  // -1: not in the pack

  std::int64_t CurWariorData = 0;  // whom the general screen shows; 0: nobody

  // --- the general who is given items to learn from
  Warrior ImproveWarriorInfo;
  int WarriorLvBeforeUpgrade = 0;
  int WarriorUpgradeUsePropId = 0;  // the item

  WarriorList AdvanceMateralList, UpgradedStarMateralList;  // chosen to be used up

  CLS_EquipInfo ChooseEquipData;  // the piece that the smithy is to enhance; without an id: none

  // --- the battle that the server has opened last
  std::int64_t mBattleCode = 0;
  OrderedMap<std::int32_t, CLS_WarriorInfo> mDictBattleWarrior;  // by position

  // What a general has of himself, without equipment and bonds.
  static OrderedMap<std::int32_t, float> GetBaseProperty(const CLS_WarriorInfo& warrior);

private:
  Scope scope_;
};
