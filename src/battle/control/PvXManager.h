#pragma once
// Base class of PveMode (battles against the computer) and PvPMode (battles between players). It has functions for skills, buffs
// and HP changes of armies, because PvPMode first sends them to the fight server.
#include <cstdint>
#include <glm/vec3.hpp>
#include <limits>
#include <optional>
#include <vector>

#include "battle/control/AutoBuattleAI.h"
#include "battle/control/battle_types.h"
#include "battle/units/SkillPer.h"
#include "engine/object.h"

class Formation;
class Node;
class SkillInfo;
struct BattleInitData;

// The default values are for battles against the computer.
struct FightRules {
  bool betweenPlayers = false;  // true: two players fight; false: a player fights against the computer
  bool anyGoal = true;          // players can send armies to towers and to points on the ground, not only to enemies and walls
  std::optional<float> marchSpeed;  // marching speed of all armies; empty: each army has its own

  // Times in seconds:
  float searchInterval = 0;  // an idle army searches for an enemy at this interval
  // In battles between players, the client of an army's owner regularly reports that the army is marching. If no report arrives
  // for this time, the army stops.
  float marchReportTimeout = std::numeric_limits<float>::infinity();
  float minimumMarch = 0;         // minimum duration of a march against another army
  float soldiersFirstAttack = 0;  // delay of the soldiers' first attack
};

class PvXManager : public Object {
public:
  explicit PvXManager(const FightRules& fightRules = {}) : rules(fightRules) {}
  virtual ~PvXManager() = default;
  const FightRules rules;
  AutoBuattleAI Auto;

  virtual void InitBattleData(const BattleInitData& rData) = 0;  // creates both armies

  // --- field
  void CreateCampsToFiled() { filling_ = true; }  // lets the waiting generals of both armies enter the field, a few per frame
  virtual void OnReadyFinished_AllCamp() = 0;
  virtual void OnUpdate();
  virtual void endFight();  // called when the battle is decided
  virtual void OnEnded() {}
  virtual void CreateGeneral(std::int64_t id, glm::vec3 pos) = 0;  // places a reserve general on the field at `pos`
  virtual Node* ShowBirthRange() = 0;

  // --- actions of armies
  void GoIdle(Formation& ft);  // the army stops and searches for an enemy
  void SetToFailing(Formation& ft);
  virtual void LockTarget(Formation& ft, Formation& target) = 0;
  virtual void TryFocusTarget(std::int64_t formationId) = 0;  // orders all armies of the player to attack this enemy
  virtual void UseSkill(Formation& src, int id) = 0;
  virtual void UseSkillCompel(Formation& src, SkillInfo& skill) = 0;
  virtual void TriggerBuff(Formation& src, const std::vector<Formation*>& needHurt, int buffId, BuffMountType montType) = 0;
  virtual void DispelBuff(Formation& ft, int type) = 0;
  virtual void UseInspireBuff(int configId) = 0;
  virtual void DoAttckHP(Formation& src, Formation& target, Battle::AttackResultType type, int hp) = 0;
  virtual void DoAddHP(Formation& target, Battle::AttackResultType type, int hp) = 0;

private:
  bool filling_ = false;
};
