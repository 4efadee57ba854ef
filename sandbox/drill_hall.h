#pragma once
// What the drill hall remembers of its battles.
#include "Player.h"
#include "protocol/world/Theater.h"

namespace drillHall {

std::int64_t fought(Player& player, const Player& opponent, ETheaterType type, bool victory);  // answers the points won or lost

bool ladderIsOpen();

std::int32_t victoriesOf(Player& player);  // on the ladder
std::int32_t rankOf(Player& player);       // there; 0 without a battle

}  // namespace drillHall
