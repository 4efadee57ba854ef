#pragma once
// Buffs of a whole side, and what the buffs of an army add up to.
#include <memory>
#include <vector>

#include "battle/control/battle_types.h"

class BattleBuffInfo;
class Formation;
struct ConfigBuff;

class BuffManager {
public:
  BuffManager();
  ~BuffManager();

  void OnUpdate();
  void OnLateUpdate();

  // --- of a side
  void AutoInspireBuff(int buffid, const ConfigBuff& row);  // the player's
  void AutoFocusBuff(const ConfigBuff& row);
  void AddEnemyBuff(int buffid, const ConfigBuff& row);
  bool IsUseing(int confId) const;
  bool IsActInspire() const;
  bool IsDefInspire() const;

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
  void ExecuteAmbush(Formation& ft);
  void ExecuteShield(Formation& ft, HurtInfo& hurt);
  void DispelBuffByType(Formation& ft, int type);  // one
  void RemoveBuff(Formation& ft, int id);

private:
  std::vector<std::unique_ptr<BattleBuffInfo>> listMap, listEnemy_Map;
  float buffCheckCount = 0;
};
