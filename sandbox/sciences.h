#pragma once
// What a player's academy has learnt.
#include "Player.h"
#include "protocol/economy/BuildingRecords.h"
#include "work.h"

struct Science {
  std::int32_t Type{}, Level{};
  Work Research;
};

namespace sciences {

Science& scienceOf(Player& player, std::int32_t type);
bool learns(Player& player, Science& science);  // true once, when it has reached its next level
CLS_ScienceInfo tell(Player& player, const Science& science);
std::vector<CLS_ScienceInfo> underWay(Player& player);

// What those of an arm add to its generals.
void strengthen(Player& player, std::int32_t arm, OrderedMap<std::int32_t, float>& attributes);

}  // namespace sciences
