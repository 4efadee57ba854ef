#pragma once
// Battle between two players. Each action that both players must see is first sent to the fight server. It takes effect when the
// fight server returns it.
#include "battle/control/PvXManager.h"

class PvPMode : public PvXManager {
public:
  PvPMode();
  void InitBattleData(const BattleInitData& rData) override;

  void OnReadyFinished_AllCamp() override;
  void endFight() override;
  void OnEnded() override;
  void CreateGeneral(std::int64_t id, glm::vec3 pos) override;
  Node* ShowBirthRange() override;

  void LockTarget(Formation& ft, Formation& target) override;
  void TryFocusTarget(std::int64_t formationId) override;
  void UseSkill(Formation& src, int id) override;
  void UseSkillCompel(Formation& src, SkillInfo& skill) override;
  void TriggerBuff(Formation& src, const std::vector<Formation*>& needHurt, int buffId, BuffMountType montType) override;
  void DispelBuff(Formation& ft, int type) override;
  void UseInspireBuff(int configId) override;
  void DoAttckHP(Formation& src, Formation& target, Battle::AttackResultType type, int hp) override;
  void DoAddHP(Formation& target, Battle::AttackResultType type, int hp) override;

private:
  bool isEndSent_ = false;
};
