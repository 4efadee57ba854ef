#pragma once
// Helpers for the rules of battles: awards, purchases of attempts, and chests for victories.
#include <algorithm>

#include "answers.h"
#include "awards.h"
#include "chance.h"
#include "data/tables/lord.h"
#include "mails.h"
#include "tables.h"

// Gives the player all guaranteed awards and one of the possible awards, and returns these awards. Experience for generals is
// only returned, not given.
inline std::vector<CLS_AwardItem> giveAwards(Player& player, std::string_view sure, std::string_view possible = "") {
  auto awards = existing(goods(sure)), others = existing(goods(possible));
  std::erase_if(others, [&](const CLS_AwardItem& other) {
    return std::ranges::any_of(awards,
                               [&](const auto& award) { return award.Type == other.Type && award.ConfigId == other.ConfigId; });
  });
  if (!others.empty()) awards.push_back(oneOf(others));
  for (const auto& award : awards)
    if (award.Type != EAwardType::武将经验) player.gain(award);  // the caller must give experience to the generals
  return awards;
}

// Makes the player pay for more attempts or stamina; the caller then adds them. `bought` counts today's purchases, which the
// player's VIP level limits.
inline void buyOnceMore(Player& player, std::int32_t& bought, std::int32_t ConfigVipPrivilege::*limit,
                        std::int32_t ConfigBuyCost::*price) {
  const auto* cost = row<ConfigBuyCost>(bought + 1);
  if (!cost || bought >= player.privileges().*limit) refuse(EProtocolResult::购买次数上限);
  player.payGold(cost->*price);
  ++bought;
}

// Returns the number of attempts at the beginning of a new day. Attempts that the player bought the day before and hasn't used
// come on top of the daily ones.
inline std::int32_t attemptsOfNewDay(std::int32_t daily, std::int32_t left, std::int32_t bought) {
  return std::max(left, daily + std::min(left, bought));
}

// Mails the awards of the chests that the player has earned but not opened, and marks these chests as opened. Call it before the
// points are reset. `required` is the column with the points, such as victories, that a chest requires.
template <class Chest>
void postUnopened(Player& player, const std::string& contest, std::int64_t points, std::vector<std::int32_t>& opened,
                  std::int32_t Chest::*required = &Chest::Id) {
  std::vector<CLS_AwardItem> awards;
  for (const auto& chest : table<Chest>())
    if (chest.*required <= points && !std::ranges::count(opened, chest.Id)) {
      addAwards(awards, goods(chest.Award));
      opened.push_back(chest.Id);
    }
  postEarned(player, contest + "宝箱", awards);
}
