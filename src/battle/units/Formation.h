#pragma once
// An army on the field: a general, who leads, and the soldiers who follow him. It has one number of HP; how many soldiers
// stand is only its picture. One state object at a time says what it does (FormationState.h).
#include <array>
#include <cstdint>
#include <functional>
#include <glm/vec3.hpp>
#include <memory>
#include <optional>
#include <vector>

#include "battle/control/BattleArmyData.h"
#include "battle/units/SkillPer.h"
#include "engine/component.h"
#include "engine/signal.h"

class Bartizan;
class BattleBuffInfo;
class FormationState;
class GameActorLogic;
class SolSoldierHpItem;
class Soldier;
class SoldierState;
struct ConfigBuff;

class Formation : public Behaviour {
public:
  Formation();
  ~Formation() override;

  static Formation& Initialization(GroupInfo& group);

  std::int64_t ID = 0;                             // the general's
  SoldierFormationInfo* mSolFormatInfo = nullptr;  // never none
  BattleAttribute& attribute() const { return mSolFormatInfo->mBattleAttribute; }
  Battle::BattleCamp camp() const { return mSolFormatInfo->mCamp; }
  bool IsSelf() const;  // of the side that this player fights for
  int SoldiersNum() const { return attribute().CurrentHP(); }
  bool alive() const { return SoldiersNum() > 0; }

  Ref<GameActorLogic> mLogic;  // the general's figure; none until it has loaded
  Ref<SolSoldierHpItem> mSoldierHpItem;
  glm::vec3 mFlockCenter() const;  // where the general stands

  // --- onto the field and off it
  void JoinTheFight(const std::vector<Node*>& soldierObjs);  // the general first
  void AgainTheFight(Node* targetCitadel);                   // after it had fallen
  void OnZero_HP();
  void Die();
  void clear();

  // --- what it does. A state may change it from within its own operations.
  void SetFormationState(std::shared_ptr<FormationState> state);
  template <class State>
  void go() {
    SetFormationState(std::make_shared<State>(*this));
  }
  FormationState* CurrentState() const { return gFormationSate.get(); }
  Battle::SoldierStatus Status = Battle::SoldierStatus::Null;
  void SetIdle();
  void SetAwait();
  void SetFighting();
  void SetCitadel();  // turns to the wall and stops
  void SetMove();
  void SetDel();
  void Stop();
  void OnPauseGame();
  void OnResumeGame();

  // --- whom it is after: an army, a tower, a place at a wall, or a point on the ground that the player chose
  Ref<Formation> mTargetObject;
  Ref<Bartizan> mTargetBart;
  Ref<Node> mTargetCitadel;
  void setTargetPos(Formation* targetObject, Bartizan* targetBart = nullptr);
  void SetCitadel(Node* targetObject);
  void MandatoryPos(glm::vec3 point);
  glm::vec3 mTargetPos() const;  // where that is now
  Formation* FindNearTarget() const;
  void OnLoseedTarget_Formation();

  // --- soldiers
  Ref<Soldier> mLeader;
  std::vector<Ref<Soldier>> mSoldiers;     // the leader first
  std::vector<glm::vec3> FormationPoints;  // of each, as the leader sees it
  Signal<> mFormationmOnFixedUpdate;
  void LookAtTargetRotation(Node& ob) const;
  void CheckHPLoss();
  void CheckHPAdd();
  void AllSoldierToidle();
  void AllSoldierTomove();
  void AllSoldierToFindemove();
  void AllSoldierTolineDef();
  void eachSoldierTo(const std::function<std::shared_ptr<SoldierState>(Soldier&)>& state, bool fallenToo = false);

  // --- anger, and what it has been through
  void AddAgner(int anger);  // or less
  struct FormationData {
    int Attack = 0, BeAttack = 0;  // since a passive skill last asked
  } Data;

  // --- buffs
  std::array<std::unique_ptr<BattleBuffInfo>, 10> mBuffDataList;  // empty places are none
  void BuffJudgment(Formation* src, const ConfigBuff& buff);      // takes it, or doesn't
  void ThisGotAddBuff(int buffId);
  int BuffGain() const;
  int BuffReduction() const;
  void buffEffect(const BattleBuffInfo& buff, bool add);
  void ShowBuffEffectFollow(BattleBuffInfo& buff, const std::string& resName);
  void RemoveBuffs(std::function<bool(const BattleBuffInfo&)> which);
  void RemoveAllRemoveUseful();
  void RemoveAllRemoveweak();
  void RemoveAllBuff();
  using Formations = std::vector<Formation*>;
  void CheckSkillBuffs(Formation& src, const SkillInfo& used, const Formations& needHurt, const HurtInfo& hurt);
  void SetOneBuff(Formation& src, const Formations& needHurt, int buffId, BuffMountType type);
  void SendBuff(const Formations& needHurt, int buffId, BuffMountType type);  // between players
  void SendDispelBuffByType(int type);

protected:
  void onLateUpdate() override;

private:
  std::shared_ptr<FormationState> gFormationSate;
  std::optional<glm::vec3> mMandatoryPos;
  Connection frame_, step_;
  bool mPause = false;
  float agnerTime = 0;
  int reTain = 0;  // soldiers that stood last
  Ref<Node> mEffSelected;
  glm::vec3 mFlockCenterCopy{0};

  void AddSoldier(Node& ob, int index);
  void joinFrames();
  void OnUpdate();
  void OnFixedUpdate();
  void BuffMonitor();
};
