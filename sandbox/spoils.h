#pragma once
// What the rules of levels have in common.
#include <algorithm>

#include "answers.h"
#include "chance.h"
#include "data/tables/lord.h"
#include "tables.h"

// Gives the player what is sure, and one of what else is possible.
inline std::vector<CLS_AwardItem> given(Player& player, std::string_view sure, std::string_view possible = "") {
  auto awards = goods(sure), others = goods(possible);
  std::erase_if(others, [&](const CLS_AwardItem& other) {
    return std::ranges::any_of(awards,
                               [&](const auto& award) { return award.Type == other.Type && award.ConfigId == other.ConfigId; });
  });
  if (!others.empty()) awards.push_back(oneOf(others));
  for (const auto& award : awards)
    if (award.Type != EAwardType::武将经验) player.gain(award);  // that is for those who fought
  return awards;
}

inline const ConfigVipPrivilege& privilegesOf(const Player& player) { return known<ConfigVipPrivilege>(player.base.VipLevel); }

// One more of the day's purchases, as many as the player's VIP level allows.
inline void buyOnceMore(Player& player, std::int32_t& bought, std::int32_t ConfigVipPrivilege::*limit,
                        std::int32_t ConfigBuyCost::*price) {
  const auto* cost = row<ConfigBuyCost>(bought + 1);
  if (!cost || bought >= privilegesOf(player).*limit) refuse(EProtocolResult::购买次数上限);
  player.payGold(cost->*price);
  ++bought;
}
