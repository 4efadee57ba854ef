#include "battle/units/BuffManager.h"

#include "battle/units/BattleBuffInfo.h"
#include "engine/log.h"

BuffManager::BuffManager() = default;
BuffManager::~BuffManager() = default;

void BuffManager::OnUpdate() { notBuilt("BuffManager.OnUpdate"); }
void BuffManager::OnLateUpdate() { notBuilt("BuffManager.OnLateUpdate"); }
void BuffManager::AutoInspireBuff(int, const ConfigBuff&) { notBuilt("BuffManager.AutoInspireBuff"); }
void BuffManager::AutoFocusBuff(const ConfigBuff&) { notBuilt("BuffManager.AutoFocusBuff"); }
void BuffManager::AddEnemyBuff(int, const ConfigBuff&) { notBuilt("BuffManager.AddEnemyBuff"); }
bool BuffManager::IsUseing(int) const { return notBuilt("BuffManager.IsUseing", false); }
bool BuffManager::IsActInspire() const { return notBuilt("BuffManager.IsActInspire", false); }
bool BuffManager::IsDefInspire() const { return notBuilt("BuffManager.IsDefInspire", false); }
float BuffManager::GetBuffAddAtk(const Formation&) const { return notBuilt("BuffManager.GetBuffAddAtk", 0.f); }
float BuffManager::GetBuffReduceAtk(const Formation&) const { return notBuilt("BuffManager.GetBuffReduceAtk", 0.f); }
float BuffManager::GetAddHurt(const Formation&) const { return notBuilt("BuffManager.GetAddHurt", 0.f); }
float BuffManager::GetReduceHurt(const Formation&) const { return notBuilt("BuffManager.GetReduceHurt", 0.f); }
float BuffManager::GeReflexHurt(const Formation&) const { return notBuilt("BuffManager.GeReflexHurt", 0.f); }
float BuffManager::GetRestraintNum(const Formation&, const Formation&) const {
  return notBuilt("BuffManager.GetRestraintNum", 0.f);
}
float BuffManager::GetRestraintCityNum(const Formation&) const { return notBuilt("BuffManager.GetRestraintCityNum", 0.f); }
bool BuffManager::IsHaveInvincible(const Formation&) const { return notBuilt("BuffManager.IsHaveInvincible", false); }
bool BuffManager::IsHaveImmune(const Formation&) const { return notBuilt("BuffManager.IsHaveImmune", false); }
bool BuffManager::IsHaveAmbush(const Formation&) const { return notBuilt("BuffManager.IsHaveAmbush", false); }
void BuffManager::ExecuteAmbush(Formation&) { notBuilt("BuffManager.ExecuteAmbush"); }
void BuffManager::ExecuteShield(Formation&, HurtInfo&) { notBuilt("BuffManager.ExecuteShield"); }
void BuffManager::DispelBuffByType(Formation&, int) { notBuilt("BuffManager.DispelBuffByType"); }
void BuffManager::RemoveBuff(Formation&, int) { notBuilt("BuffManager.RemoveBuff"); }
