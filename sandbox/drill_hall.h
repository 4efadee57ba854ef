#pragma once
// The drill hall, where players fight each other for practice, or for points in a ranking (the ladder).
#include "Player.h"
#include "protocol/world/Theater.h"

namespace drillHall {

// Stores the result of a battle. Returns the points that the player has won in the ranking (negative: lost). Practice battles
// don't change his points.
std::int64_t recordBattle(Player& player, const Player& opponent, ETheaterType type, bool victory);

bool ladderIsOpen();

std::int32_t victoriesOf(Player& player);  // number of victories in battles for the ranking
std::int32_t rankOf(Player& player);       // rank; 0: the player hasn't fought for the ranking yet

}  // namespace drillHall
