#pragma once
// Who fights for a player, by purpose, and the battles that have begun.
#include "Player.h"
#include "protocol/battle/Pve.h"

namespace lineups {

// By slot. Who has left the player since isn't there.
OrderedMap<std::int32_t, CLS_WarriorInfo> generalsOf(Player& player, ETeamType purpose);

// The battle that he has lined up for begins, and may cost an attempt. Refuses to begin it twice: who has asked for it again,
// since the answer got lost, hears the same one.
void begin(Player& player, ETeamType purpose);

// A battle's key is good for one result. Answers what was fought; refuses a key that was never given.
std::int32_t end(Player& player, ETeamType purpose, std::int64_t battleCode);

}  // namespace lineups
