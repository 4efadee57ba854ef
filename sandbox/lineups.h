#pragma once
// The line-ups: the generals that a player has selected for each kind of battle. Also the player's current battle.
#include "Player.h"
#include "protocol/battle/Pve.h"

namespace lineups {

// Returns the generals of a line-up, keyed by slot. Skips generals that the player no longer has.
OrderedMap<std::int32_t, CLS_WarriorInfo> generalsOf(Player& player, ETeamType purpose);

std::int64_t begun(Player& player);  // code of the player's current battle; 0: none

// Ends the player's current battle. Returns its C2G_Pve_GoBattle::BattleId, for example the id of an attacked stronghold.
// Refuses a `battleCode` that is unknown or was already used.
std::int32_t end(Player& player, ETeamType purpose, std::int64_t battleCode);

}  // namespace lineups
