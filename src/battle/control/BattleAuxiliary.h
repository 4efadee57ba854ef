#pragma once
// Hits as they land, taps on the field, and armies as they enter it.
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "app/Singleton.h"
#include "battle/control/BattleArmyData.h"
#include "battle/control/battle_types.h"
#include "engine/world/ray.h"

class Bartizan;

class BattleAuxiliary : public Singleton<BattleAuxiliary> {
public:
  // --- harm. `src` is told in the log of harm.
  void DoAttackByHp(Formation* src, Formation& def, Battle::AttackResultType type, int hurt);
  void doAttack(Bartizan& att, Formation& def);
  void DoAttackCitadel(Formation& att, int most);

  void OnTargetRaycast(const world::RayHit& hit);  // the player's tap

  void ArmyGoingFighting(GroupInfo& group, int armyIndex);

  // Passive skills as the tables write them, "201001|202001"; and those that work by themselves now and then.
  static std::vector<std::unique_ptr<SkillInfo>> GetPassiveSkillByStr(const std::string& ids);
  static std::vector<LoopDataInfo> GetLoopDataByPassive(const std::vector<std::unique_ptr<SkillInfo>>& skills);

private:
  friend Singleton;
  BattleAuxiliary() = default;

  Ref<Formation> mSefFormation;  // tapped last
};
