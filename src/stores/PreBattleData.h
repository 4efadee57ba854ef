#pragma once
// The line-up that the player edits before a battle: the generals who fight, and their positions. The server stores one line-up
// for each team type.
#include <array>
#include <string>

#include "app/Singleton.h"
#include "data/UserDataManager.h"
#include "engine/object.h"
#include "protocol/battle/Pve.h"

// Areas of the line-up screen, between which the player drags generals: the bag (generals not in use), the front row,
// and the reserve (generals who can enter the battle later).
enum class EWarriorAction { None, Bag, Action, Backup };

class DropTarget;

class PreBattleData : public Singleton<PreBattleData> {
public:
  static constexpr int MAX_WARRIOR_NUM = 6;  // slots in the front row (positions 0 to 5); the reserve begins at position 6
  static constexpr int MAX_BACKUP_NUM = 4;
  using LineUpMap = OrderedMap<std::int32_t, std::int64_t>;  // ids of generals, keyed by position

  ETeamType mTeamType = ETeamType::剧情副本;  // type of the line-up that was opened last; also used after its screen has closed
  int mTroops = 0;                            // above 0: the battle uses soldiers from the barracks

  WarriorList mWarriorBagList, mWarriorBackupList;
  std::array<Warrior, MAX_WARRIOR_NUM> mWarriorActionList;  // the front row; null marks an empty slot

  EWarriorAction mCurAction = EWarriorAction::None;  // area from which the player drags a general
  Ref<DropTarget> mCurBoxObj;                        // drop target under the dragged general

  // Sets how many generals can join the front row and the reserve, whether the battle uses soldiers, and the type of the line-up.
  void SetWarriorNum(int actionNum, int backupNum, int troops, ETeamType type);
  static bool areAllAway(ETeamType type);  // true if no general can join a line-up of this type, because all have other tasks

  // --- whole line-ups
  void InitActionList();                      // empties the line-up; the bag then contains all available generals
  void RefreshData(const LineUpMap& lineUp);  // loads a line-up; skips generals who aren't available
  Warrior AutoOnBattle();  // fills the line-up; returns a general for whom the player should recruit soldiers, or null
  void OneKeyDownBattle() { InitActionList(); }
  LineUpMap lineUpMap() const;

  // Moves a general to an area; `slot` only matters for the front row. Returns "", or the reason why the move isn't allowed.
  std::string move(const Warrior& general, EWarriorAction to, int slot = 0);

  // --- limits
  int GetActionNum() const;
  int GetMaxActionNum() const { return mMaxActionNum; }
  int GetBackupNum() const { return int(mWarriorBackupList.size()); }
  int GetMaxBackupNum() const { return mMaxBackupNum; }
  bool CheckActionCheckNum() const { return GetActionNum() < mMaxActionNum; }
  bool CheckBackupCheckNum() const { return GetBackupNum() < mMaxBackupNum; }
  bool CheckName(std::int32_t configId) const;  // true if no general with this ConfigId is in the line-up
  bool CanAdd() const;                          // true if a slot is free and the bag contains a general for it
  static int GetUnlockBackupNum();
  static int GetUnlockBackupLevel();  // player's level that unlocks the next reserve slot; -1: all are unlocked

  // Returns the general's index in the bag, or -1 if he isn't there. If `remove` is true, he is about to leave the bag, and the
  // function returns the index to which the bag should scroll afterwards.
  int GetIndex(const Warrior& general, bool remove) const;

  // --- totals
  int GetPower() const;
  int GetHp() const;
  int GetHp(int job) const;
  int GetWeight() const;
  bool CheckHp() const;  // true if the player has enough soldiers for the line-up, or if the battle needs none

private:
  friend Singleton;
  PreBattleData() = default;

  int mMaxActionNum = 0, mMaxBackupNum = 0;

  WarriorList placed() const;
  WarriorList strongestArmy() const;
  Warrior leftWithoutSoldiers() const;            // the strongest general who was left out because soldiers are missing, or null
  int soldiersFor(const Warrior& general) const;  // soldiers that this general needs from the barracks
  bool hasSoldiersFor(const Warrior& general) const;  // true if there are enough soldiers to add this general to the line-up
  bool canJoinLineUp(const Warrior& general) const { return CheckName(general->ConfigId) && hasSoldiersFor(general); }
  EWarriorAction areaOf(const Warrior& general) const;
  std::string refusal(const Warrior& general, EWarriorAction to, int slot) const;
  void RemoveWarriorMaterial();
  void SortBagList();
  void AddBagListItem(const Warrior& general);
  template <class Wanted>
  Warrior takeFromBag(Wanted wanted);
};
