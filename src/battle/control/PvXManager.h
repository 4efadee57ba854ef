#pragma once
// Everything that works differently against the computer and against another player. Whoever changes what both players see
// does so here, never on an army: against a player it first goes over the wire.
#include <cstdint>
#include <glm/vec3.hpp>
#include <limits>
#include <optional>
#include <vector>

#include "battle/control/AutoBuattleAI.h"
#include "battle/control/battle_types.h"
#include "battle/units/SkillPer.h"

class Formation;
class Node;
class SkillInfo;
struct BattleInitData;

struct FightRules {              // as they are against the computer
  bool relayed = false;          // an army obeys its owner's client, nobody pauses, and who has more soldiers left wins
  bool anyGoal = true;           // players send armies to towers and points on the ground, too
  std::optional<float> marches;  // at which speed; else each army has its own

  // In seconds:
  float search = 0;                                           // from an idle army's look for an enemy to the next
  float orderLasts = std::numeric_limits<float>::infinity();  // to march
  float atLeast = 0;                                          // on the march, before it falls on an enemy
  float soldiersFirstBlow = 0;                                // after they have found a place
};

class PvXManager {
public:
  explicit PvXManager(const FightRules& fightRules = {}) : rules(fightRules) {}
  virtual ~PvXManager() = default;
  const FightRules rules;
  AutoBuattleAI Auto;

  virtual void InitBattleData(const BattleInitData& rData) = 0;  // both armies

  // --- the field
  void CreateCampsToFiled() { filling_ = true; }  // all who wait enter, a few each frame
  virtual void OnReadyFinished_AllCamp() = 0;
  virtual void OnUpdate();
  virtual void OnEnded() {}
  virtual void CreateGeneral(std::int64_t id, glm::vec3 pos) = 0;  // a reserve
  virtual Node* ShowBirthRange() = 0;

  // --- what armies do
  void GoIdle(Formation& ft);  // and look for an enemy
  void SetToFailing(Formation& ft);
  virtual void LockTarget(Formation& ft, Formation& target) = 0;
  virtual void TryFocusTarget(std::int64_t formationId) = 0;  // all of the player's, on one enemy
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
