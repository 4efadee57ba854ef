#pragma once
// Properties of each kind of battle. A new kind needs a name in battle_types.def, a row here, and the answer that opens it
// in handlers/BattleEntry.cpp.
#include "battle/control/BattleInitData.h"
#include "battle/control/battle_types.h"
#include "data/EGlobalId.h"

class BattleManager;
struct ConfigStage;

struct BattleKind {
  Battle::BattleType type;
  const ConfigStage* (*stage)(const BattleInitData& data) = nullptr;   // the enemies; null if they are another player's generals
  void (*report)(BattleManager& battle, bool victory) = nullptr;       // sends the result to the server
  EGlobalId length = EGlobalId::主线副本战斗时长;                      // constant with the duration in seconds
  const ConfigStage* (*ground)(const BattleInitData& data) = nullptr;  // stage that names the scene; null: `stage`
  bool siege = false;              // damage to walls depends on the attacker's strength; otherwise each hit takes a fixed amount
  bool attackerHasNoCamp = false;  // the attacker has no camp to lose, and the defenders stand before their gate
};

const BattleKind& kindOf(Battle::BattleType type);
