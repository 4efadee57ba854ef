#pragma once
// The drill hall, where players fight each other for practice, or for their rank on a ladder.
#include "Player.h"
#include "protocol/world/Theater.h"

namespace drillHall {

// Returns the change of the player's points on the ladder, which is negative after a defeat.
std::int64_t recordBattle(Player& player, const Player& opponent, ETheaterType type, bool victory);

bool ladderIsOpen();

std::int32_t victoriesOf(Player& player);  // number of victories on the ladder
std::int32_t rankOf(Player& player);       // rank on the ladder; 0: no battle yet

}  // namespace drillHall
