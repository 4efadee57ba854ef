/*
 * Lists, sells and consumes items of one effect kind. A count per ware, stored with the player,
 * limits the purchases of a day; listing and buying reach it through one function, which restarts
 * it when the day changes. Using items changes the bag but not that count.
 */
#include "wares.h"

#include "answers.h"
#include "data/tables/buildings.h"
#include "data/tables/items.h"
#include "tables.h"

namespace {

struct WaresBought {
  std::int64_t Day{};
  OrderedMap<std::int32_t, std::int32_t> Amounts;  // number of items bought today, keyed by ConfigShopSpeedUp::Id
};

// The exchange stores today's number and yields the one from the last call, so the first call on
// another day empties the counts.
OrderedMap<std::int32_t, std::int32_t>& waresToday(Player& player) {
  auto& bought = player.of<WaresBought>();
  const auto today = DateTime::Now().Ticks / ticksPerDay;
  if (std::exchange(bought.Day, today) != today) bought.Amounts.clear();
  return bought.Amounts;
}

}  // namespace

std::vector<CLS_ShopGoodsInfo> wares::listed(Player& player, std::int32_t effect) {
  std::vector<CLS_ShopGoodsInfo> list;
  for (const auto& ware : table<ConfigShopSpeedUp>()) {
    const auto* item = row<ConfigItem>(ware.ItemId);
    if (!item || item->UseEffect != effect) continue;
    const auto owned = player.owned({.Type = EAwardType::道具, .ConfigId = item->Id});
    list.push_back({item->Id, std::int32_t(owned), ware.DayBuyLimit - waresToday(player)[ware.Id]});
  }
  // Adds items that the player owns but can't buy here. The 0 is the number still for sale.
  for (const auto& [id, count] : player.items) {
    const auto* item = row<ConfigItem>(id);
    const bool sold = std::ranges::find(list, id, &CLS_ShopGoodsInfo::Id) != list.end();
    if (item && item->UseEffect == effect && !sold) list.push_back({id, count, 0});
  }
  return list;
}

CLS_AwardItem wares::buy(Player& player, std::int32_t id, std::int32_t amount) {
  const auto& ware = known<ConfigShopSpeedUp>(id, EProtocolResult::快捷购买ID错误);
  if (amount < 1) refuse(EProtocolResult::数量不合法);
  auto& bought = waresToday(player)[id];
  // Compares with the rest instead of adding, because bought + amount could overflow. With a limit
  // of 10 and 7 bought, 3 pass and 4 don't.
  if (amount > ware.DayBuyLimit - bought) refuse(EProtocolResult::购买数量已达上限);
  player.payGold(std::int64_t(ware.Price) * amount);
  bought += amount;
  const CLS_AwardItem goods{.Type = EAwardType::道具, .ConfigId = ware.ItemId, .Count = amount};
  player.gain(goods);
  return goods;
}

std::int64_t wares::use(Player& player, std::int32_t effect, const std::vector<CLS_ShopGoodsInfo>& items) {
  std::int64_t given = 0;
  std::vector<CLS_AwardItem> price;
  for (const auto& [id, count, canBuy] : items) {
    const auto* item = row<ConfigItem>(id);
    if (!item || item->UseEffect != effect) refuse(EProtocolResult::不可使用);
    if (count < 1) refuse(EProtocolResult::数量不合法);
    price.push_back({.Type = EAwardType::道具, .ConfigId = id, .Count = count});
    given += std::int64_t(item->UseEffectArgs) * count;
  }
  // Pays once, after the whole list has passed the checks, so that a bad entry further down takes
  // nothing from the bag.
  player.pay(price);
  return given;
}
