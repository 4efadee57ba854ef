#pragma once
// The line-up that is being edited before a battle, and its rules. The server keeps the saved one of each team type.
#include <array>
#include <string>

#include "app/Singleton.h"
#include "data/UserDataManager.h"
#include "engine/object.h"
#include "protocol/battle/Pve.h"

// Where a general stands: a drag begins in one of these areas and ends in one.
enum class EWarriorAction { None, Bag, Action, Backup };

class DropTarget;

class PreBattleData : public Singleton<PreBattleData> {
public:
  static constexpr int MAX_WARRIOR_NUM = 6;  // slots in front; also the first position of the backups
  static constexpr int MAX_BACKUP_NUM = 4;
  using LineUpMap = OrderedMap<std::int32_t, std::int64_t>;  // generals' ids by position

  ETeamType mTeamType = ETeamType::剧情副本;  // stays after the screen has closed
  int mTroops = 0;                            // above 0: the battle takes the soldiers of the barracks

  WarriorList mWarriorBagList, mWarriorBackupList;
  std::array<Warrior, MAX_WARRIOR_NUM> mWarriorActionList;  // none: an empty slot

  EWarriorAction mCurAction = EWarriorAction::None;  // where the dragged general comes from
  Ref<DropTarget> mCurBoxObj;                        // what he is over

  void SetWarriorNum(int actionNum, int backupNum, int troops, ETeamType type);  // before the screen opens

  // --- whole line-ups
  void InitActionList();                      // everybody in the bag
  void RefreshData(const LineUpMap& lineUp);  // who isn't in the bag drops out
  Warrior AutoOnBattle();                     // answers the strongest who lacks soldiers
  void OneKeyDownBattle() { InitActionList(); }
  LineUpMap lineUpMap() const;

  // Takes a general from wherever he is to an area; in front, to this slot. Answers why not, or nothing when it is done.
  std::string move(const Warrior& general, EWarriorAction to, int slot = 0);

  // --- limits
  int GetActionNum() const;
  int GetMaxActionNum() const { return mMaxActionNum; }
  int GetBackupNum() const { return int(mWarriorBackupList.size()); }
  int GetMaxBackupNum() const { return mMaxBackupNum; }
  bool CheckActionCheckNum() const { return GetActionNum() < mMaxActionNum; }
  bool CheckBackupCheckNum() const { return GetBackupNum() < mMaxBackupNum; }
  bool CheckName(std::int32_t configId) const;  // nobody of this kind stands in the line-up
  bool CanAdd() const;                          // there is room, and somebody to fill it
  static int GetUnlockBackupNum();
  static int GetUnlockBackupLevel();  // that opens the next position; -1: all are open

  int GetIndex(const Warrior& general, bool remove) const;  // in the bag; `remove`: of the one before him

  // --- totals
  int GetPower() const;
  int GetHp() const;
  int GetHp(int job) const;
  int GetWeight() const;
  bool CheckHp() const;  // they suffice

private:
  friend Singleton;
  PreBattleData() = default;

  int mMaxActionNum = 0, mMaxBackupNum = 0;

  WarriorList placed() const;
  WarriorList strongestArmy() const;
  Warrior whoStays() const;                           // though he belongs into the line-up: he lacks soldiers
  int soldiersFor(const Warrior& general) const;      // of the barracks
  bool hasSoldiersFor(const Warrior& general) const;  // beside those of the line-up
  bool mayJoin(const Warrior& general) const { return CheckName(general->ConfigId) && hasSoldiersFor(general); }
  EWarriorAction areaOf(const Warrior& general) const;
  std::string refusal(const Warrior& general, EWarriorAction to, int slot) const;
  void RemoveWarriorMaterial();
  void SortBagList();
  void AddBagListItem(const Warrior& general);
  template <class Wanted>
  Warrior takeFromBag(Wanted wanted);
};
