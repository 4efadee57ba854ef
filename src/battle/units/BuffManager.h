#pragma once
// Buffs of a whole side, and what the buffs of an army add up to.
#include <vector>

#include "battle/control/battle_types.h"
#include "engine/node.h"

class Formation;
struct ConfigBuff;

class BuffManager {
public:
  void OnUpdate();      // once a frame
  void OnLateUpdate();  // once a physics step

  // --- of a side
  void AutoInspireBuff(const ConfigBuff& row);  // the player's
  void AutoFocusBuff(const ConfigBuff& row);    // on those whom it attacks
  void AddEnemyBuff(const ConfigBuff& row);
  bool IsUseing(int confId) const { return lasts(confId, true); }
  bool IsActInspire() const;  // the player's side
  bool IsDefInspire() const;  // the other

  // --- of an army, for the formulas
  float GetBuffAddAtk(const Formation& ft) const;
  float GetBuffReduceAtk(const Formation& ft) const;
  float GetAddHurt(const Formation& ft) const;
  float GetReduceHurt(const Formation& ft) const;
  float GeReflexHurt(const Formation& ft) const;
  float GetRestraintNum(const Formation& src, const Formation& target) const;  // of its arm against the other's
  float GetRestraintCityNum(const Formation& src) const;

  bool IsHaveInvincible(const Formation& ft) const;
  bool IsHaveImmune(const Formation& ft) const;
  bool IsHaveAmbush(const Formation& ft) const;
  void ExecuteAmbush(Formation& ft) const;
  void ExecuteShield(Formation& ft, HurtInfo& hurt) const;
  void DispelBuffByType(Formation& ft, int type) const;  // one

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
  float buffCheckCount = 0;  // seconds since their ends were looked for

  void CheckBuffEnd();
  bool lasts(int confId, bool own) const;
  static void end(const SideBuff& buff);
};
