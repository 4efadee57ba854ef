#pragma once
// Properties of each type of battle. A new type needs a name in battle_types.def, a row in battle_kinds.cpp, and code that starts
// the battle, usually in handlers/BattleEntry.cpp.
#include "battle/control/BattleInitData.h"
#include "battle/control/battle_types.h"
#include "data/EGlobalId.h"

class BattleManager;
struct ConfigStage;

struct BattleKind {
  Battle::BattleType type;
  const ConfigStage* (*stage)(const BattleInitData& data) = nullptr;   // returns the battle's row of ConfigStage
  void (*report)(BattleManager& battle, bool victory) = nullptr;       // usually sends the result to the server
  EGlobalId length = EGlobalId::主线副本战斗时长;                      // constant that contains the duration in seconds
  const ConfigStage* (*ground)(const BattleInitData& data) = nullptr;  // returns the row that names the scene; null: use `stage`
  bool siege = false;              // true: damage to a camp depends on the attacker; false: it is the same for each hit
  bool attackerHasNoCamp = false;  // the attackers have no camp, and the defenders wait near the middle of the field
};

const BattleKind& kindOf(Battle::BattleType type);
