#pragma once
// Manages buffs for all armies of a side. Also contains functions for the buffs of a single army, mostly for damage formulas.
#include <vector>

#include "battle/control/battle_types.h"
#include "engine/node.h"

class Formation;
struct ConfigBuff;

class BuffManager {
public:
  void OnUpdate();      // call once per frame
  void OnLateUpdate();  // call once per physics step

  // --- buffs of a side
  void AutoInspireBuff(const ConfigBuff& row);  // inspires (strengthens) all armies of this player
  void AutoFocusBuff(const ConfigBuff& row);    // starts the time in which the player can choose one target for all his armies
  void AddEnemyBuff(const ConfigBuff& row);
  bool IsUseing(int confId) const { return isActive(confId, true); }
  bool IsActInspire() const;  // true if this player's side is inspired
  bool IsDefInspire() const;  // true if the enemy's side is inspired

  // --- buffs of an army, for the formulas
  float GetBuffAddAtk(const Formation& ft) const;
  float GetBuffReduceAtk(const Formation& ft) const;
  float GetAddHurt(const Formation& ft) const;
  float GetReduceHurt(const Formation& ft) const;
  float GeReflexHurt(const Formation& ft) const;
  // Returns the damage bonus of the general of `src` against the troop type of `target`; 0.1 is 10 %.
  float GetRestraintNum(const Formation& src, const Formation& target) const;
  float GetRestraintCityNum(const Formation& src) const;

  bool IsHaveInvincible(const Formation& ft) const;
  bool IsHaveImmune(const Formation& ft) const;
  bool IsHaveAmbush(const Formation& ft) const;
  void ExecuteAmbush(Formation& ft) const;
  void ExecuteShield(Formation& ft, HurtInfo& hurt) const;
  void DispelBuffByType(Formation& ft, int type) const;  // removes the first buff with this BuffType

private:
  struct SideBuff {
    const ConfigBuff* row;
    bool own;
    float passed = 0;
    struct Bearer {
      Ref<Formation> army;
      Ref<Node> effect;
    };
    std::vector<Bearer> bearers = {};
  };
  std::vector<SideBuff> sides_;
  float buffCheckCount = 0;  // seconds since the last check for ended buffs

  void CheckBuffEnd();
  bool isActive(int confId, bool own) const;
  static void end(const SideBuff& buff);
};
