#pragma once
// Everything that works differently against the computer and against another player. Whoever changes what both players see
// does so here, never on an army: against a player it first goes over the wire.
#include <cstdint>
#include <glm/vec3.hpp>
#include <vector>

#include "battle/control/AutoBuattleAI.h"
#include "battle/control/battle_types.h"
#include "battle/units/SkillPer.h"

class Formation;
class Node;
class SkillInfo;
struct BattleInitData;

class PvXManager {
public:
  virtual ~PvXManager() = default;
  AutoBuattleAI Auto;

  virtual void InitBattleData(const BattleInitData& rData) = 0;  // both armies

  // --- the field
  void CreateCampsToFiled() { filling_ = true; }  // all who wait enter, a few each frame
  virtual void OnReadyFinished_AllCamp() = 0;
  virtual void OnUpdate();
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
