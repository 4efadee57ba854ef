// The shop. How often a day each thing is sold to a player is counted until midnight.
#include "protocol/economy/Shop.h"

#include "answers.h"
#include "data/tables/market.h"
#include "tables.h"

namespace {

struct Purchases {
  DateTime Day;
  OrderedMap<std::int32_t, std::int32_t> Bought;  // by goods
};

OrderedMap<std::int32_t, std::int32_t>& boughtToday(Player& player) {
  auto& purchases = player.of<Purchases>();
  if (purchases.Day != DateTime::Now().Date()) purchases = {.Day = DateTime::Now().Date()};
  return purchases.Bought;
}

OrderedMap<std::int32_t, CLS_ShopPageInfo> pages(Player& player) {
  OrderedMap<std::int32_t, CLS_ShopPageInfo> all;
  // Whoever asks when it is over must find the new day.
  const auto untilTomorrow = std::int32_t((DateTime::Now().Date().AddDays(1) - DateTime::Now()).TotalSeconds()) + 1;
  for (const auto& page : table<ConfigShopPage>()) all[page.Id] = {.Id = page.Id, .Cooldown = untilTomorrow};
  for (const auto& goods : table<ConfigShopGoods>())
    all[goods.ShopTitle].DictGoods[goods.Id] = {
        .Id = goods.Id, .Count = goods.Count, .AmoutCanBuy = goods.BuyLimit - boughtToday(player).get(goods.Id)};
  return all;
}

const Answers shop{
    answer([](Player& player, const C2G_Shop_List&) { return G2C_Shop_List{.DictPage = pages(player), .RefreshCost = 50}; }),

    answer([](Player& player, const C2G_Shop_Buy& request) {
      const auto* goods = row<ConfigShopGoods>(request.Id);
      if (!goods) refuse(EProtocolResult::商城ID错误);
      if (request.Amount < 1) refuse(EProtocolResult::数量不合法);
      auto& bought = boughtToday(player)[goods->Id];
      if (bought + request.Amount > goods->BuyLimit) refuse(EProtocolResult::购买次数上限);
      player.pay(
          {{.Type = EAwardType(goods->MoneyType), .Count = std::int64_t(goods->Price) * goods->Discount / 100 * request.Amount}});
      player.gain(
          {.Type = EAwardType(goods->Type), .ConfigId = goods->ConfigId, .Count = std::int64_t(goods->Count) * request.Amount});
      bought += request.Amount;
      return G2C_Shop_Buy{.DictPage = pages(player)};
    }),

    answer([](Player& player, const C2G_Refresh_Diamond_Store&) {
      player.pay({{.Type = EAwardType::元宝, .Count = 50}});
      boughtToday(player).clear();
      return G2C_Refresh_Diamond_Store{.RefreshCost = 50, .DictPage = pages(player)};
    }),
};

}  // namespace
