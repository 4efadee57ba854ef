// The tower, which players climb floor by floor. Each attempt costs tokens, which are refilled every day.
#include "constants.h"
#include "data/tables/levels.h"
#include "data/tables/market.h"
#include "deeds.h"
#include "lineups.h"
#include "midnight.h"
#include "protocol/battle/Tower.h"
#include "spoils.h"

namespace {

// Answers the tower's requests: showing the floors, starting and ending a battle, and buying
// tokens. Starting a battle charges tokens and keeps the floor in Fighting; ending it takes the
// floor from there, gives the award and raises Floors. Handlers get their state from climbOf,
// which also refills tokens on a new day, so it must run before tokens are read.
struct TowerClimb {
  std::int32_t Floors{};  // highest floor won
  std::int32_t Fighting{}, Bought{};
  DateTime Day{0};
};

TowerClimb& climbOf(Player& player) {
  auto& climb = player.of<TowerClimb>();
  if (isNewDay(climb.Day)) {
    player.base.TowerToken = attemptsOfNewDay(number(EGlobalId::古塔挑战令牌上限), player.base.TowerToken,
                                              climb.Bought * number(EGlobalId::武神塔单次购买数量));
    // Reset only after the refill, which still needs the old number of purchases.
    climb.Bought = 0;
  }
  return climb;
}

// Returns the floor that the player must win next, or the last floor if he has won all.
std::int32_t openFloor(const TowerClimb& climb) {
  const auto& floors = table<ConfigTower>();
  // Needs the table sorted by Id. With floors 1 to 3, two won floors lead to 3; three lead to the
  // end, so the last floor is returned.
  const auto next = std::ranges::upper_bound(floors, climb.Floors, {}, &ConfigTower::Id);
  return next == floors.end() ? floors.back().Id : next->Id;
}

const Answers tower{
    answer([](Player& player, const C2G_Tower_Info&) {
      using enum ETowerState;
      const auto& climb = climbOf(player);
      G2C_Tower_Info reply{.TowerToken = player.base.TowerToken, .TowerTokenBuyTimes = climb.Bought};
      for (const auto& floor : table<ConfigTower>())
        reply.ListTowerInfo.push_back({floor.Id, floor.Id <= climb.Floors       ? 已完成
                                                 : floor.Id == openFloor(climb) ? 已解锁
                                                                                : 未解锁});
      return reply;
    }),
    answer([](Player& player, const C2G_Tower_Battle& request) {
      auto& climb = climbOf(player);
      const auto& floor = known<ConfigTower>(request.Id);
      if (floor.Id > openFloor(climb)) refuse(EProtocolResult::古塔未解锁);
      auto& tokens = player.base.TowerToken;
      // Remembered before paying, so that a refund restores the old number. With 5 tokens and a
      // cost of 1, it sets 4 back to 5, but keeps 6 if the player has gained tokens meanwhile.
      const auto had = tokens;
      player.pay({{.Type = EAwardType::武神令, .Count = floor.Cost}});
      player.refundBattle = [&tokens, had] { tokens = std::max(tokens, had); };
      return G2C_Tower_Battle{climb.Fighting = floor.Id};
    }),
    answer([](Player& player, const C2G_Tower_BattleEnd& request) {
      lineups::end(player, ETeamType::武神塔, request.BattleKey);
      auto& climb = climbOf(player);
      // Clears Fighting, so a repeated request no longer finds the floor.
      const auto& floor = known<ConfigTower>(std::exchange(climb.Fighting, 0));
      G2C_Tower_BattleEnd reply{floor.Id};
      did(player, Deed::TowerClimbed, 1, floor.Id);
      if (request.State != int(EBattleResult::胜利)) return reply;
      // Must come before Floors is raised, or a first win would get the repeat award.
      reply.ListAward = giveAwards(player, floor.Id > climb.Floors ? floor.FirstAward : floor.Award);
      climb.Floors = std::max(climb.Floors, floor.Id);
      return reply;
    }),
    answer([](Player& player, const C2G_Tower_TokenBuy&) {
      constexpr int tokenPrice = 2;
      auto& climb = climbOf(player);
      const int count = number(EGlobalId::武神塔单次购买数量);
      player.payGold(std::int64_t(number(EGlobalId::元宝转换金币比例)) * known<ConfigShopQuick>(tokenPrice).Price * count);
      player.gain({.Type = EAwardType::武神令, .Count = count});
      // Counts purchases, not tokens; climbOf multiplies by the tokens per purchase.
      return G2C_Tower_TokenBuy{player.base.TowerToken, ++climb.Bought};
    }),
};

}  // namespace
