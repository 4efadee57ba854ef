#pragma once
// The generals that a player sends into each kind of battle, and the battle in progress.
#include "Player.h"
#include "protocol/battle/Pve.h"

namespace lineups {

// Returns the generals by slot, without those that the player no longer has.
OrderedMap<std::int32_t, CLS_WarriorInfo> generalsOf(Player& player, ETeamType purpose);

std::int64_t begun(Player& player);  // key of the player's current battle, or 0

// Ends a battle and returns its BattleId. Refuses unknown keys; each key is valid once.
std::int32_t end(Player& player, ETeamType purpose, std::int64_t battleCode);

}  // namespace lineups
