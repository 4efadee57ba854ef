#pragma once
// Who fights for a player, by purpose, and the battles that have begun.
#include "Player.h"
#include "protocol/battle/Pve.h"

namespace lineups {

// By slot. Who has left the player since isn't there.
OrderedMap<std::int32_t, CLS_WarriorInfo> generalsOf(Player& player, ETeamType purpose);

std::int64_t begun(Player& player);  // the key of the last battle that has begun; 0 once it is over

// A battle's key is good for one result. Answers what was fought; refuses a key that was never given.
std::int32_t end(Player& player, ETeamType purpose, std::int64_t battleCode);

}  // namespace lineups
