// The banquet hall, where players pay for draws. Each draw gives the player a random general.
#include <algorithm>

#include "answers.h"
#include "chance.h"
#include "constants.h"
#include "data/tables/market.h"
#include "data/tables/warriors.h"
#include "deeds.h"
#include "news.h"
#include "protocol/core/player_flags.h"
#include "protocol/economy/Draw.h"
#include "tables.h"

namespace {

constexpr int mythic = 6;                              // ConfigWarrior::Quality of mythical generals
constexpr std::array shares{0, 15, 15, 15, 10, 4, 1};  // relative chance of each general, by ConfigWarrior::Quality

struct Banquets {
  std::vector<std::int32_t> BoxesOpened;
  bool HasDrawnOnce{};  // the player has made a single draw
};

// Returns the ids of the award boxes that the player has opened. If he has opened all of them, first clears the list and his
// score, so that he can earn the boxes again.
std::vector<std::int32_t>& boxesOpened(Player& player) {
  auto& opened = player.of<Banquets>().BoxesOpened;
  if (opened.size() >= table<ConfigDrawAward>().size()) {
    opened.clear();
    player.base.DrawScore = 0;
  }
  return opened;
}

// Removes the generals whom the player owns from the lots of his first single draw. If GlobalConfig names one of the others, only
// this general remains.
void limitFirstDraw(const Player& player, std::vector<CLS_AwardItem>& lots) {
  auto unowned = lots;
  std::erase_if(unowned, [&](const CLS_AwardItem& guest) {
    return std::ranges::count(player.warriors, guest.ConfigId, &CLS_WarriorInfo::ConfigId) > 0;
  });
  const auto first = std::ranges::find(unowned, number(EGlobalId::抽卡首次单抽获得指定武将), &CLS_AwardItem::ConfigId);
  if (first != unowned.end()) lots = {*first};
  else if (!unowned.empty()) lots = unowned;
}

// Returns 0 ingots for an empty price, for example if a pool accepts no tickets.
CLS_AwardItem price(std::string text) {
  std::ranges::replace(text, '|', '_');  // goods() expects "21_63000101_1", but ConfigDraw contains "21|63000101|1"
  const auto parts = goods(text);
  return parts.empty() ? CLS_AwardItem{.Type = EAwardType::元宝} : parts.front();
}

const Answers draws{
    answer([](Player& player, const C2G_Draw_GetInfo&) {
      const auto& opened = boxesOpened(player);
      return G2C_Draw_GetInfo{player.base.DrawScore, opened};
    }),

    // The player pays with tickets. If he has too few, he pays with all his tickets and with money. Each ticket then reduces the
    // price in money by the price of a single draw.
    answer([](Player& player, const C2G_Draw_Luck& request) {
      const auto* pool = row<ConfigDraw>(request.DrawPoolId);
      if (!pool || (pool->Season && pool->Season != player.misc.InfoSeason.SeasonNum)) refuse(EProtocolResult::配置ID错误);
      if (std::ssize(player.warriors) >= player.misc[EFlagInt::武将背包上限]) refuse(EProtocolResult::拥有武将数量已满);
      const bool once = request.DrawType == int(EDrawType::一次);
      auto tickets = price(once ? pool->ItemOneCost : pool->ItemTenCost);
      auto money = price(once ? pool->SugarOneCost : pool->SugarTenCost);
      const auto held = std::min(player.owned(tickets), tickets.Count);
      const bool isPaid = held > 0 && held == tickets.Count;
      money.Count = isPaid ? 0 : std::max<std::int64_t>(0, money.Count - held * price(pool->SugarOneCost).Count);
      tickets.Count = held;
      player.pay({tickets, money});

      std::vector<CLS_AwardItem> lots, mythical;
      for (const auto& guest : existing(goods(pool->PoolView))) {
        const auto quality = known<ConfigWarrior>(guest.ConfigId).Quality;
        lots.insert(lots.end(), std::size_t(shares.at(std::size_t(quality))), guest);
        if (quality == mythic) mythical.push_back(guest);
      }
      if (once && !std::exchange(player.of<Banquets>().HasDrawnOnce, true)) limitFirstDraw(player, lots);
      auto& draws = player.misc.DictDrawInfo[pool->Id];  // number of draws since the last guaranteed mythical general

      G2C_Draw_Luck reply;
      for (int left = once ? 1 : 10; left > 0; --left) {
        const bool promised = ++draws >= pool->SrTotalNum;
        if (promised) draws = 0;
        reply.ListAward.push_back(oneOf(promised && !mythical.empty() ? mythical : lots));
        reply.ListAward.back().Count = 1;
        player.gain(reply.ListAward.back());
        if (const auto& guest = known<ConfigWarrior>(reply.ListAward.back().ConfigId); guest.Quality == mythic)
          congratulate(player, "在宴会厅请到神话武将" + guest.Name);
        player.base.DrawScore = std::min(player.base.DrawScore + 1, number(EGlobalId::抽卡最大能量));
      }
      did(player, Deed::GeneralDrawn, std::int64_t(reply.ListAward.size()));
      return reply;
    }),

    answer([](Player& player, const C2G_Draw_GetAward& request) {
      const auto* box = row<ConfigDrawAward>(request.Id);
      auto& opened = boxesOpened(player);
      if (!box) refuse(EProtocolResult::奖励ID未找到);
      if (player.base.DrawScore < box->TotalScore) refuse(EProtocolResult::幸运值不够);
      if (std::ranges::count(opened, box->Id)) refuse(EProtocolResult::奖励已领取);
      G2C_Draw_GetAward reply{player.give(box->Award)};
      opened.push_back(box->Id);
      return reply;
    }),
};

}  // namespace
