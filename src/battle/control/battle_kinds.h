#pragma once
// What each kind of battle has of its own. A new one is a name in battle_types.def, its row here, and the answer that opens it in
// handlers/BattleEntry.cpp.
#include "battle/control/BattleInitData.h"
#include "battle/control/battle_types.h"
#include "data/EGlobalId.h"

class BattleManager;
struct ConfigStage;

struct BattleKind {
  Battle::BattleType type;
  const ConfigStage* (*stage)(const BattleInitData& data) = nullptr;   // none: another player's generals are the enemies
  void (*report)(BattleManager& battle, bool victory) = nullptr;       // tells the server
  EGlobalId length = EGlobalId::主线副本战斗时长;                      // seconds
  const ConfigStage* (*ground)(const BattleInitData& data) = nullptr;  // where that isn't the stage's
  bool siege = false;                                                  // walls suffer by the attacker's strength
  bool fromAfar = false;  // he has no camp to lose, and the defenders stand before their gate
};

const BattleKind& kindOf(Battle::BattleType type);
