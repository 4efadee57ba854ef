#pragma once
// Sciences, which a player researches in his academy. They strengthen his generals and his fief.
#include "Player.h"
#include "protocol/economy/BuildingRecords.h"
#include "work.h"

struct Science {
  std::int32_t Type{}, Level{};
  Work Research;
};

namespace sciences {

Science& scienceOf(Player& player, std::int32_t type);
bool finishResearchIfDue(Player& player, Science& science);  // returns true if this call has finished the research
CLS_ScienceInfo describe(Player& player, const Science& science);
std::vector<CLS_ScienceInfo> underWay(Player& player);

}  // namespace sciences
