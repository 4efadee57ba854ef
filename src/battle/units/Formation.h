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
#include "protocol/battle/Battle.h"

class Bartizan;
class BattleBuffInfo;
class FormationState;
enum class FState;
struct PlayerInput;
class GameActorLogic;
class SolSoldierHpItem;
class Soldier;
enum class BuffType;
struct ConfigBuff;
struct FightRules;

class Formation : public Behaviour {
public:
  Formation();
  ~Formation() override;

  static Formation& Initialization(GroupInfo& group);

  std::int64_t ID = 0;                             // the general's
  SoldierFormationInfo* mSolFormatInfo = nullptr;  // never none
  BattleAttribute& attribute() const { return mSolFormatInfo->mBattleAttribute; }
  const ConfigWarrior& general() const { return mSolFormatInfo->general(); }
  Battle::BattleCamp camp() const { return mSolFormatInfo->mCamp; }
  bool IsSelf() const;  // of the side that this player fights for
  int SoldiersNum() const { return attribute().CurrentHP(); }
  bool alive() const { return SoldiersNum() > 0; }

  Ref<GameActorLogic> mLogic;  // the general's figure; none until it has loaded
  Ref<SolSoldierHpItem> mSoldierHpItem;
  void refreshHp() const;          // on its bar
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
  const FightRules& rules() const;              // of this battle
  bool decides() const;                         // here, not on the other player's client
  void decide(FState next);                     // between players it counts when it comes back
  void PlayAim(const std::string& clip) const;  // its general
  void SetIdle() const;
  void SetMove() const;
  void SetFighting() const;  // its enemy shows what he has lost
  void Stop() const { SetIdle(); }
  void OnPauseGame() const;  // all its figures freeze
  void OnResumeGame() const;

  // --- whom it is after: an army, a tower, a place at a wall, or a point on the ground; never two of them
  Ref<Formation> mTargetObject;
  Ref<Bartizan> mTargetBart;
  Ref<Node> mTargetCitadel;
  Node* building() const;  // the tower, or the place at a wall
  void setTargetPos(Formation* targetObject, Bartizan* targetBart = nullptr);
  void SetCitadel(Node* targetObject);
  void MandatoryPos(glm::vec3 point);           // the player's order: it heeds no enemy on the way
  std::optional<glm::vec3> mTargetPos() const;  // where that is now; none without anything that is worth the way
  bool ordered() const;                         // to a tower or a point, which it never chooses by itself
  bool heedsEnemies() const;
  struct Foe {  // an army or a tower, or neither
    Formation* army = nullptr;
    Bartizan* tower = nullptr;
    explicit operator bool() const { return army || tower; }
  };
  Foe FindNearTarget() const;
  bool findGoal();  // an enemy, else a wall
  void OnLoseedTarget_Formation();
  bool reaches(glm::vec3 goal, float slack = 1) const;
  void walk(glm::vec3 to) const;  // a frame's way

  // --- soldiers
  Ref<Soldier> mLeader;
  std::vector<Ref<Soldier>> mSoldiers;     // the leader first
  std::vector<glm::vec3> FormationPoints;  // of each, as the leader sees it
  void LookAtTargetRotation(Node& ob) const;
  void CheckHP();  // as many stand as its HP allow
  template <class State>
  void AllSoldierToState() const;  // all who stand, but for the leader: SoldierState.h

  // --- anger, and what it has been through
  void AddAgner(int anger);  // or less
  struct FormationData {
    int Attack = 0, BeAttack = 0;  // since a passive skill last asked
  } Data;

  // --- buffs
  std::array<std::shared_ptr<BattleBuffInfo>, 10> mBuffDataList;  // empty places are none
  void BuffJudgment(Formation* src, const ConfigBuff& row);       // takes it, or doesn't
  void ThisGotAddBuff(int buffId);
  int count(BuffType type) const;
  void buffEffect(const ConfigBuff& row, int number) const;  // on its attribute; below 0: back again
  Node* ShowBuffEffectFollow(const std::string& resName) const;
  void RemoveBuff(const BattleBuffInfo& buff);
  void RemoveBuffs(BuffType type);
  void RemoveAllBuff();
  using Formations = std::vector<Formation*>;
  void CheckSkillBuffs(const SkillInfo& used, Formation& hit, const HurtInfo& hurt);
  void SetOneBuff(const Formations& needHurt, int buffId, BuffMountType type);

  // --- between players: Formation_relay.cpp
  static constexpr float relayedPace = 5;     // all march alike there
  void tell(const PlayerInput& input) const;  // the other clients of an own army
  void SendBuff(const Formations& needHurt, int buffId, BuffMountType type);
  void SendDispelBuffByType(int type);

protected:
  void onLateUpdate() override;

private:
  std::shared_ptr<FormationState> gFormationSate;
  std::optional<glm::vec3> mMandatoryPos;
  bool Mandatory = false;
  Connection frame_, step_;
  float agnerTime = 0;
  Ref<Node> mEffSelected;
  struct Question {  // what has been sent, and hasn't come back
    FState next{};
    const Formation* enemy = nullptr;
    const Node* wall = nullptr;
    bool operator==(const Question&) const = default;
  } asked_;
  double askedAt_ = 0;

  void aimAtNothing();
  void AddSoldier(Node& ob);
  void joinFrames();
  bool fights() const;
  void OnUpdate();
  void OnFixedUpdate();
  void BuffMonitor();
  void RemoveBuffs(const std::function<bool(const BattleBuffInfo&)>& which);
  Formations receivers(const Formations& needHurt, BuffMountType type);
  void tellArrival() const;
  void tellOf(InputType what, const Formations& armies, int value) const;
};
