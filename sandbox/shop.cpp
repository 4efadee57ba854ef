// The shop. Purchase limits are reset every day, on some pages every week.
#include "protocol/economy/Shop.h"

#include "answers.h"
#include "data/tables/market.h"
#include "midnight.h"
#include "rules/prices.h"
#include "tables.h"

namespace {

constexpr std::int32_t unlimited = -1;

// A new record has the time 0, so purchasesOn treats it as expired and gives it a proper end on
// first use.
struct Purchases {
  DateTime Until{0};                              // time at which the limits are reset
  OrderedMap<std::int32_t, std::int32_t> Bought;  // amount bought, keyed by ConfigShopGoods::Id
};
struct ShopPurchases {
  Purchases Daily, Weekly;
};

Purchases& purchasesOn(Player& player, const ConfigShopPage& page) {
  const bool weekly = page.ShopResetMode == 2;
  auto& purchases = weekly ? player.of<ShopPurchases>().Weekly : player.of<ShopPurchases>().Daily;
  const auto now = DateTime::Now();
  // Limits are reset when they are next read, not by a timer. Code that reads Bought must
  // therefore come through here, or it may see counts of an earlier day or week.
  if (purchases.Until <= now) purchases = {weekly ? mondayAfter(now) : now.Date().AddDays(1), {}};
  return purchases;
}

OrderedMap<std::int32_t, CLS_ShopPageInfo> pages(Player& player) {
  OrderedMap<std::int32_t, CLS_ShopPageInfo> all;
  for (const auto& page : table<ConfigShopPage>()) {
    const auto& [until, bought] = purchasesOn(player, page);
    // Adds a second, so that the limits are already reset when the countdown ends and the client requests the list again.
    auto& shown = all[page.Id] = {.Id = page.Id, .Cooldown = std::int32_t((until - DateTime::Now()).TotalSeconds()) + 1};
    // Goods whose item no longer exists are left out. With a limit of 5 and 2 bought, the client
    // is shown 3.
    for (const auto& goods : table<ConfigShopGoods>())
      if (goods.ShopTitle == page.Id && !existing({{.Type = EAwardType(goods.Type), .ConfigId = goods.ConfigId}}).empty())
        shown.DictGoods[goods.Id] = {
            .Id = goods.Id,
            .Count = goods.Count,
            .AmoutCanBuy = goods.BuyLimit == unlimited ? unlimited : goods.BuyLimit - bought.get(goods.Id)};
  }
  return all;
}

const Answers shop{
    answer([](Player& player, const C2G_Shop_List&) { return G2C_Shop_List{.DictPage = pages(player), .RefreshCost = 50}; }),

    answer([](Player& player, const C2G_Shop_Buy& request) {
      const auto& goods = known<ConfigShopGoods>(request.Id, EProtocolResult::商城ID错误);
      if (request.Amount < 1) refuse(EProtocolResult::数量不合法);
      auto& bought = purchasesOn(player, known<ConfigShopPage>(goods.ShopTitle)).Bought[goods.Id];
      // Subtracts instead of adding the amount to bought, because that sum could overflow with a
      // huge request.
      if (goods.BuyLimit != unlimited && request.Amount > goods.BuyLimit - bought) refuse(EProtocolResult::购买次数上限);
      // Prices are in hundredths and divided last: three pieces at 250 cost 750 / 100 = 7, whereas
      // dividing first would give 6.
      player.pay({{.Type = EAwardType(goods.MoneyType), .Count = rules::shopPrice(goods) * request.Amount / 100}});
      player.gain(
          {.Type = EAwardType(goods.Type), .ConfigId = goods.ConfigId, .Count = std::int64_t(goods.Count) * request.Amount});
      // Counted only after payment, and before pages builds the reply, which shows the amount
      // left.
      bought += request.Amount;
      return G2C_Shop_Buy{.DictPage = pages(player)};
    }),

    answer([](Player& player, const C2G_Refresh_Diamond_Store&) {
      // Must equal the RefreshCost in the replies, which is the price shown to the client.
      player.pay({{.Type = EAwardType::元宝, .Count = 50}});
      // Clears the daily and the weekly purchases together; the call of pages below starts their
      // new periods.
      player.of<ShopPurchases>() = {};
      return G2C_Refresh_Diamond_Store{.RefreshCost = 50, .DictPage = pages(player)};
    }),
};

}  // namespace
