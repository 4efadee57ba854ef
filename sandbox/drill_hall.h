#pragma once
// The drill hall, where players fight each other for practice, or for points in a ranking (the ladder).
#include "Player.h"
#include "protocol/world/Theater.h"

namespace drillHall {

// Adds a battle to the player's record. Returns the change of his points on the ladder, which is 0 after a practice battle.
std::int64_t recordBattle(Player& player, const Player& opponent, ETheaterType type, bool victory);

bool ladderIsOpen();

std::int32_t victoriesOf(Player& player);  // number of victories on the ladder
std::int32_t rankOf(Player& player);       // rank on the ladder; 0: no ladder battle yet

}  // namespace drillHall
