#pragma once
// An army of a battle: groups, each a general with his soldiers.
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

struct BattleWarriorData {  // the general
  std::int64_t ID = 0;      // as the server knows him; the computer's are numbered from 1
  std::string Name;         // text key
  int Level = 0, Exp = 0;
  const ConfigWarrior* mWariorInfo = nullptr;  // never none
  const ConfigSoldiers* mSoldierInfo = nullptr;
  int mCombatPower = 0;
};

struct SoldierFormationInfo {  // how his soldiers stand in the battle
  SoldierFormationInfo();
  ~SoldierFormationInfo();

  Battle::BattleCamp mCamp = Battle::BattleCamp::Null;
  Battle::ADCampType mADCamp = Battle::ADCampType::Act;
  Battle::ControlType mCtrType = Battle::ControlType::Bot;
  bool IsAI() const { return mCtrType == Battle::ControlType::Bot; }
  int mFormationIndex = 0;                                // in its army, from 1
  const BattleWarriorData* mBattleWarriorData = nullptr;  // his group's; never none in a group
  const ConfigWarrior& general() const { return *mBattleWarriorData->mWariorInfo; }

  BattleAttribute mBattleAttribute;
  AttributeCopy mAttributeCopy;

  bool mIsWar = false;                                                 // on the field
  bool IsSilent = false, IsConfusionIng = false, IsForgetIng = false;  // what buffs do to it
  bool IsCanRecovery = true, IsCanStreng = true;

  std::vector<std::unique_ptr<SkillInfo>> mSkillList;  // the first is the normal attack
  std::unique_ptr<SkillManager> skillCtr;              // once it is on the field
};

struct GroupInfo {
  std::int64_t ID = 0;    // the general's
  int posIndex = 0;       // in the line-up
  glm::vec3 birthPos{0};  // where a reserve was called to
  BattleWarriorData eneral;
  const ConfigWarrior& general() const { return *eneral.mWariorInfo; }
  SoldierFormationInfo soldierFormation;
  Ref<Formation> formation;  // none before it first enters the field
  float mCdTime = 0;         // seconds waited since it could be called
};

struct BattleArmyData {
  using Groups = std::vector<GroupInfo*>;

  Battle::BattleCamp Camp = Battle::BattleCamp::Null;
  std::string ArmyName;
  std::int64_t PUID = 0;  // the player, where two of them fight
  int mCombatPowerMax = 0;

  std::vector<std::unique_ptr<GroupInfo>> mAllSoldierMap;  // all of them, always; each stands in one of the lists below, too:
  Groups mWaitToWarTemps;                                  // about to enter the field
  Groups mViceToWarTemps;                                  // reserves, until they are called
  Groups mSoldierGroupList;                                // on the field
  Groups mSoldierDieList;                                  // fallen

  // A new group goes to those who enter, or to the reserves, by its position.
  void add(std::unique_ptr<GroupInfo> group);

  int mArmyHp() const;
  int mArmyMax() const;
  bool IsSelf() const;  // the player's who sits here
  bool wipedOut() const { return mSoldierDieList.size() == mAllSoldierMap.size(); }
  Formation* FindFormation(std::int64_t warrioUid) const;  // on the field
};
