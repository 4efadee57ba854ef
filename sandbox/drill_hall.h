#pragma once
// The ladder of the drill hall, and the results of its battles.
#include "Player.h"
#include "protocol/world/Theater.h"

namespace drillHall {

std::int64_t fought(Player& player, const Player& opponent, ETheaterType type, bool victory);  // returns the points won or lost

bool ladderIsOpen();

std::int32_t victoriesOf(Player& player);  // number of victories on the ladder
std::int32_t rankOf(Player& player);       // rank on the ladder; 0 without a battle

}  // namespace drillHall
