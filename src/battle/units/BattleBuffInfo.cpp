#include "battle/units/BattleBuffInfo.h"

#include "battle/units/BuffExecut.h"
#include "engine/log.h"

BattleBuffInfo::BattleBuffInfo() = default;
BattleBuffInfo::~BattleBuffInfo() = default;

std::unique_ptr<BattleBuffInfo> BattleBuffInfo::make(const ConfigBuff&) {
  return notBuilt("BattleBuffInfo.make", std::unique_ptr<BattleBuffInfo>());
}
void BattleBuffInfo::Initialization(const ConfigBuff&) { notBuilt("BattleBuffInfo.Initialization"); }
void BattleBuffInfo::SetData(Formation*, Formation&) { notBuilt("BattleBuffInfo.SetData"); }
void BattleBuffInfo::Trigger() { notBuilt("BattleBuffInfo.Trigger"); }
void BattleBuffInfo::Update() { notBuilt("BattleBuffInfo.Update"); }
void BattleBuffInfo::Execute() { notBuilt("BattleBuffInfo.Execute"); }
void BattleBuffInfo::Eixt() { notBuilt("BattleBuffInfo.Eixt"); }
void BattleBuffInfo::Clear() { notBuilt("BattleBuffInfo.Clear"); }
void BattleBuffInfo::RemoveBuff() { notBuilt("BattleBuffInfo.RemoveBuff"); }
