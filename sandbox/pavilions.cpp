// The treasure pavilions: shops in the clans' cities.
#include "answers.h"
#include "cities.h"
#include "clans.h"
#include "data/tables/buildings.h"
#include "data/tables/countries.h"
#include "data/tables/market.h"
#include "midnight.h"
#include "protocol/economy/City.h"
#include "tables.h"

namespace {

// Lists the goods of a city's shop and sells them, up to a fixed number of each item per day. Both
// answers first check that the player may enter the city, and both end in offersOf(), so the reply
// to a purchase already shows the reduced offers. The purchase counts belong to the player and are
// keyed by item alone, so the same item bought in two cities uses up one shared allowance.
struct PavilionPurchases {
  DateTime Day;
  OrderedMap<std::int32_t, std::int32_t> Bought;  // number of items bought today, keyed by ConfigCityShop::Id
};

constexpr std::int32_t perDay = 5, speciality = 65000004;

// Returns a reference into the player's stored record, so a caller's change to a count is kept. On
// a new day the assignment carries Day over and leaves Bought empty.
OrderedMap<std::int32_t, std::int32_t>& boughtInCity(Player& player) {
  auto& purchases = player.of<PavilionPurchases>();
  if (isNewDay(purchases.Day)) purchases = {.Day = purchases.Day};
  return purchases.Bought;
}

template <class Reply>
Reply offersOf(Player& player, std::int32_t city) {
  Reply reply;
  reply.CityUid = city;
  reply.Contribution = player.of<Contributions>().Owned;
  for (const auto& goods : table<ConfigCityShop>()) {
    // This compares with the city's building limit, while a purchase compares with the pavilion's
    // present level. An item can therefore be listed before it can be bought.
    if (goods.OpenLevel > known<ConfigCity>(city).BuildLimit) continue;
    reply.GoodsInfo.push_back({.Id = goods.Id, .Count = perDay - boughtInCity(player)[goods.Id], .AmoutCanBuy = perDay});
    if (!goods.ConfigId) reply.SpecialtyGoodsInfo[goods.Id] = speciality;
  }
  return reply;
}

const Answers pavilions{
    answer([](Player& player, const C2G_City_ShopInfo& request) {
      cities::checkEntry(player, request.CityUid);
      return offersOf<G2C_City_ShopInfo>(player, request.CityUid);
    }),
    answer([](Player& player, const C2G_City_ShopBuy& request) {
      cities::checkEntry(player, request.CityUid);
      const auto& goods = known<ConfigCityShop>(request.Config, EProtocolResult::商城ID错误);
      if (cities::buildingOf(player.world, request.CityUid, EBuildingType::珍宝阁).Level < goods.OpenLevel)
        refuse(EProtocolResult::等级不足);
      if (request.Amount < 1) refuse(EProtocolResult::数量不合法);
      auto& bought = boughtInCity(player)[goods.Id];
      // Subtracting keeps a huge Amount from overflowing. With 3 bought, 2 remain, so a request
      // for 3 is refused.
      if (request.Amount > perDay - bought) refuse(EProtocolResult::购买次数上限);
      if (EAwardType(goods.MoneyType) == EAwardType::个人贡献) {
        auto& owned = player.of<Contributions>().Owned;
        // Dividing avoids a large product: with 250 owned and a price of 100, a request for 3 is
        // refused.
        if (owned / goods.Price < request.Amount) refuse(EProtocolResult::个人贡献不足);
        owned -= goods.Price * request.Amount;
      } else {
        player.pay({{.Type = EAwardType(goods.MoneyType), .Count = std::int64_t(goods.Price) * request.Amount}});
      }
      player.gain({.Type = EAwardType::道具, .ConfigId = goods.ConfigId ? goods.ConfigId : speciality, .Count = request.Amount});
      // Counted only after payment, so a refused purchase uses up nothing.
      bought += request.Amount;
      return offersOf<G2C_City_ShopBuy>(player, request.CityUid);
    }),
};

}  // namespace
