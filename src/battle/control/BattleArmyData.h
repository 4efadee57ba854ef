#pragma once
// All troops of one side of a battle. They consist of groups. Each group is a general with his soldiers.
#include <cstdint>
#include <glm/vec3.hpp>
#include <memory>
#include <string>
#include <vector>

#include "battle/control/BattleAttribute.h"
#include "battle/control/battle_types.h"
#include "engine/object.h"

class Formation;
class SkillInfo;
class SkillManager;
struct ConfigSoldiers;
struct ConfigWarrior;

struct BattleWarriorData {  // a general in a battle
  std::int64_t ID = 0;      // id on the server; the computer's generals (ConfigMonster) have the numbers 1, 2, 3… instead
  std::string Name;         // the general's name, or its text key
  int Level = 0, Exp = 0;
  const ConfigWarrior* mWariorInfo = nullptr;  // never null in a battle
  const ConfigSoldiers* mSoldierInfo = nullptr;
  int mCombatPower = 0;
};

struct SoldierFormationInfo : Object {  // state of a group in a battle
  SoldierFormationInfo();
  ~SoldierFormationInfo();

  Battle::BattleCamp mCamp = Battle::BattleCamp::Null;
  Battle::ADCampType mADCamp = Battle::ADCampType::Act;
  Battle::ControlType mCtrType = Battle::ControlType::Bot;
  bool IsAI() const { return mCtrType == Battle::ControlType::Bot; }
  int mFormationIndex = 0;                                // number of the group in its army, from 1
  const BattleWarriorData* mBattleWarriorData = nullptr;  // the group's general; never null after BattleArmyData::add()
  const ConfigWarrior& general() const { return *mBattleWarriorData->mWariorInfo; }

  BattleAttribute mBattleAttribute;
  AttributeCopy mAttributeCopy;

  bool mIsWar = false;                                                 // true while the group is on the field
  bool IsSilent = false, IsConfusionIng = false, IsForgetIng = false;  // set by buffs
  bool IsCanRecovery = true, IsCanStreng = true;

  std::vector<std::unique_ptr<SkillInfo>> mSkillList;  // the first is the normal attack
  std::unique_ptr<SkillManager> skillCtr;              // null until the group first enters the field
};

struct GroupInfo : Object {
  std::int64_t ID = 0;    // the general's id
  int posIndex = 0;       // position in the line-up
  glm::vec3 birthPos{0};  // where the group enters the field; zero: at a spawn point of its side
  BattleWarriorData eneral;
  const ConfigWarrior& general() const { return *eneral.mWariorInfo; }
  SoldierFormationInfo soldierFormation;
  Ref<Formation> formation;  // null until the group first enters the field
  float mCdTime = 0;         // counts up to a set number of seconds; then the player can send this reserve onto the field
};

struct BattleArmyData : Object {
  using Groups = std::vector<GroupInfo*>;

  Battle::BattleCamp Camp = Battle::BattleCamp::Null;
  std::string ArmyName;
  std::int64_t PUID = 0;  // id of the player; only set in battles between players
  int mCombatPowerMax = 0;

  // Owns all groups of the army. Each group is also in one of the four lists below.
  std::vector<std::unique_ptr<GroupInfo>> mAllSoldierMap;
  Groups mWaitToWarTemps;    // about to enter the field
  Groups mViceToWarTemps;    // reserves that haven't entered the field yet
  Groups mSoldierGroupList;  // on the field
  Groups mSoldierDieList;    // fallen

  // Adds a group. Its position in the line-up decides if it enters the field at the start or is a reserve. A general without
  // soldiers counts as fallen.
  void add(std::unique_ptr<GroupInfo> group);

  int mArmyHp() const;
  int mArmyMax() const;
  bool IsSelf() const;  // only works in battles between players: true for the army of this client's player
  bool wipedOut() const { return mSoldierDieList.size() == mAllSoldierMap.size(); }
  Formation* FindFormation(std::int64_t warrioUid) const;  // null if the general isn't on the field
};
