#pragma once
// An army on the field: a general with soldiers. The army has one HP value, and the number of visible soldiers only
// shows how much of it is left. A state object defines what the army does at the moment (FormationState.h).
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

  std::int64_t ID = 0;                             // the general's id
  SoldierFormationInfo* mSolFormatInfo = nullptr;  // never null after Initialization()
  BattleAttribute& attribute() const { return mSolFormatInfo->mBattleAttribute; }
  const ConfigWarrior& general() const { return mSolFormatInfo->general(); }
  Battle::BattleCamp camp() const { return mSolFormatInfo->mCamp; }
  bool IsSelf() const;  // true for armies of this player's side
  int SoldiersNum() const { return attribute().CurrentHP(); }
  bool alive() const { return SoldiersNum() > 0; }

  Ref<GameActorLogic> mLogic;  // the general's model; null until it has loaded
  Ref<SolSoldierHpItem> mSoldierHpItem;
  void refreshHp() const;          // updates the HP bar
  glm::vec3 mFlockCenter() const;  // position of the general

  // --- entering and leaving the field
  void JoinTheFight(const std::vector<Node*>& soldierObjs);  // `soldierObjs`: all models; the first one is the general
  void AgainTheFight(Node* targetCitadel);                   // enters the field again after the army has fallen
  void OnZero_HP();
  void Die();
  void clear();

  // --- state. A state may replace itself in its own functions.
  void SetFormationState(std::shared_ptr<FormationState> state);
  template <class State>
  void go() {
    SetFormationState(std::make_shared<State>(*this));
  }
  FormationState* CurrentState() const { return gFormationSate.get(); }
  const FightRules& rules() const;
  bool canDecide() const;    // true if this client decides what the army does
  void decide(FState next);  // the army's own change(); does nothing while an order is on its way
  void change(FState next);  // changes the state; in battles between players, through the fight server
  // Plays an animation of the general. If `cover` is false, cross-fades into it.
  void PlayAim(const std::string& clip, bool cover = true) const;
  void SetIdle(bool cover = true) const;
  void SetMove() const;
  void SetFighting() const;  // shows falling soldiers of the target army if it has lost many HP
  void Stop() const { SetIdle(); }
  void OnPauseGame() const;  // stops the animations of all models
  void OnResumeGame() const;

  // --- target: an army, a tower, a position at a wall or a point on the ground; never two of them
  Ref<Formation> mTargetObject;
  Ref<Bartizan> mTargetBart;
  Ref<Node> mTargetCitadel;
  Node* building() const;  // the target if it is a tower or a position at a wall, otherwise null
  void setTargetPos(Formation* targetObject, Bartizan* targetBart = nullptr);
  // Returns true if the army marches to this enemy or fights him, and has no other order. Then the same order would only
  // interrupt its attacks.
  bool attacks(const Formation& enemy) const;
  void SetCitadel(Node* targetObject);
  void MandatoryPos(glm::vec3 point);           // orders the army to go to this point and to ignore enemies on the way
  std::optional<glm::vec3> mTargetPos() const;  // current position of the target; empty if there is no target left
  bool hasOrder() const;                        // true if the target is a tower that hasn't fallen, or a point on the ground
  bool stopsForEnemies() const;
  struct Foe {  // the nearest enemy that the army notices: an army or a tower; both are null if there is none
    Formation* army = nullptr;
    Bartizan* tower = nullptr;
    explicit operator bool() const { return army || tower; }
  };
  Foe FindNearTarget() const;
  bool findGoal();  // targets the nearest enemy, or a wall if no enemy is near; returns false if there is no target
  void OnLoseedTarget_Formation();
  bool reaches(glm::vec3 goal, float slack = 1) const;
  void walk(glm::vec3 to) const;  // moves the army towards this point, as far as it marches in one frame

  // --- soldiers
  Ref<Soldier> mLeader;
  std::vector<Ref<Soldier>> mSoldiers;     // the first is the general
  std::vector<glm::vec3> FormationPoints;  // the soldiers' positions, relative to the general
  void LookAtTargetRotation(Node& ob) const;
  void CheckHP();  // lets soldiers fall or stand up again, so that their number matches the HP
  template <class State>
  void AllSoldierToState() const;  // changes the state of all standing soldiers, except the general; defined in SoldierState.h

  // --- anger and counters
  void AddAgner(int anger);
  struct FormationData {
    int Attack = 0, BeAttack = 0;  // number of attacks made and of hits received; passive skills reset these counters
  } Data;

  // --- buffs
  std::array<std::shared_ptr<BattleBuffInfo>, 10> mBuffDataList;  // unused entries are null
  void BuffJudgment(Formation* src, const ConfigBuff& row);       // applies the buff if the army can receive it
  void ThisGotAddBuff(int buffId, Formation* src = nullptr);      // `src`: the army that caused the buff; null: this army
  int count(BuffType type) const;
  // Applies the buff's attribute changes `number` times. A negative number undoes them.
  void buffEffect(const ConfigBuff& row, int number) const;
  Node* ShowBuffEffectFollow(const std::string& resName) const;
  void RemoveBuff(const BattleBuffInfo& buff);
  void RemoveBuffs(BuffType type);
  void RemoveAllBuff();
  using Formations = std::vector<Formation*>;
  void CheckSkillBuffs(const SkillInfo& used, Formation& hit, const HurtInfo& hurt);
  void SetOneBuff(const Formations& needHurt, int buffId, BuffMountType type);

  // --- battles between players: Formation_relay.cpp
  static constexpr float marchSpeedBetweenPlayers = 5;  // metres per second, the same for all armies
  int mOrdersOnTheWay = 0;             // number of orders to attack an enemy or a wall that the fight server hasn't returned yet
  bool isOrdered() const;              // true if such an order is on its way; false after five seconds, because it may be lost
  void order(const Formation& enemy);  // sends the player's order to attack this enemy
  void sendInput(const PlayerInput& input) const;  // does nothing for enemy armies and in battles against the computer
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
  struct Decision {  // the last decision sent to the fight server; reset when the state changes
    FState next{};
    const Formation* enemy = nullptr;
    const Node* wall = nullptr;
    bool operator==(const Decision&) const = default;
  } sent_;
  double sentAt_ = 0;
  double orderEnd_ = 0;  // game time after which isOrdered() is false

  void aimAtNothing();
  void AddSoldier(Node& ob);
  void joinFrames();
  bool fights() const;
  void OnUpdate();
  void OnFixedUpdate();
  void BuffMonitor();
  void RemoveBuffs(const std::function<bool(const BattleBuffInfo&)>& which);
  Formations receivers(const Formations& needHurt, BuffMountType type);
  void sendOrder(const PlayerInput& input);
  void sendArrival() const;
  void sendToArmies(InputType what, const Formations& armies, int value) const;
};
