#pragma once
// Two players who fight each other through the fight server.
#include "Player.h"
#include "protocol/battle/Pve.h"
#include "protocol/world/WorldRecords.h"

namespace duels {

CLS_BattleInfo begin(Player& attacker, Player& defender, ETeamType lineUp, EBattleType type);  // both are still to be told
Player& end(Player& player);  // answers his opponent; refuses once the battle has been reported

}  // namespace duels
