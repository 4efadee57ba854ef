// The exchange, where players place orders to buy or sell gold for ingots. A player pays when he places an order. Simulated
// players also place orders, and accept players' orders that have a good price.
#include "protocol/economy/Exchange.h"

#include <algorithm>

#include "answers.h"
#include "chance.h"
#include "constants.h"
#include "crowd.h"
#include "data/tables/lord.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

// Keeps one order book for the world and a pair of trade logs for each player, and answers the
// requests to list, place, revoke and accept orders. An order's Count is the gold still to be
// traded; fill and giveBack lower it, and an order whose Count is 0 stays in the book until
// updateOrders erases it. Listing, revoking and accepting go through ordersOf, which settles due
// orders first, so these requests don't see expired ones. Payments are split: the handlers charge
// the player who sends the request, while fill and giveBack credit the owner of the order.
struct Exchange {
  std::int64_t LastId{};
  std::vector<CLS_DesignInfo> Orders;
  CLS_TransactionInfo LastTrade;
};

struct Trades {
  std::vector<CLS_TransactionLog> Bought, Sold;  // logs of the player's purchases and sales of gold
};

constexpr int buying = int(EDesignMode::ShelvesBuy);  // DesignMode of orders whose owner buys gold
// Used both to set an order's expiry and to work back to the time when it was placed, so the two
// uses must keep the same value.
constexpr int daysStanding = 3;
constexpr int goldPrice = 9;  // simulated players sell gold at this price, and never pay more; the game itself sells it for 10

// Rounds down: with a group of 1000, 2500 gold is 2 groups. The lower bound of 1 prevents a
// division by zero if the setting is 0.
std::int64_t groups(std::int64_t gold) { return gold / std::max(number(EGlobalId::资源上架最低限制), 1); }

// Prices are for a fixed amount of gold, which is called a group here. Refuses the request if `gold` isn't a
// multiple of this amount.
void checkCount(std::int64_t gold) {
  const auto group = number(EGlobalId::资源上架最低限制);
  // Also refuses zero and negative counts, which give fewer than 1 group.
  if (groups(gold) < 1) refuse(EProtocolResult::交易数量太小);
  if (gold != groups(gold) * group) refuse(EProtocolResult::交易数量必须为_0_的倍数, std::to_string(group));
}

// Takes no payment, so a handler must charge the owner itself. The new order goes to the back of
// the book, where C2G_Exchange_Shelves reads it for its reply. The insertion can move the other
// orders in memory, so don't keep a reference to an order across this call.
void place(Player& owner, int mode, std::int64_t price, std::int64_t count) {
  auto& exchange = owner.world.of<Exchange>();
  exchange.Orders.push_back({.Id = ++exchange.LastId,
                             .DesignMode = mode,
                             .Puid = owner.id(),
                             .Name = owner.base.Name,
                             .Price = price,
                             .Count = count,
                             .DtExpire = DateTime::Now().AddDays(daysStanding)});
}

CLS_AwardItem gold(std::int64_t count) { return {.Type = EAwardType::金币, .Count = count}; }
CLS_AwardItem ingots(std::int64_t count) { return {.Type = EAwardType::元宝, .Count = count}; }

// Ends an order and gives the remaining gold or ingots back to the order's owner.
void giveBack(World& world, CLS_DesignInfo& order) {
  // Setting Count to 0 marks the order as finished for updateOrders. A buyer gets ingots for the
  // groups left: at price 9 with 3 groups left, 27 ingots.
  const auto left = std::exchange(order.Count, 0);
  if (Player* owner = world.find(order.Puid))
    owner->gain(order.DesignMode == buying ? ingots(order.Price * groups(left)) : gold(left));
}

// Settles only the owner's side of a trade; the caller handles the other side and makes sure that
// `count` isn't above order.Count. The owner isn't charged here, because C2G_Exchange_Shelves took
// his payment when he placed the order.
CLS_TransactionLog fill(World& world, CLS_DesignInfo& order, std::int64_t count) {
  const CLS_TransactionLog log{
      .DesignMode = order.DesignMode, .MoneyType = int(EAwardType::元宝), .Price = order.Price, .Count = count};
  if (Player* owner = world.find(order.Puid)) {
    const bool buys = order.DesignMode == buying;
    owner->gain(buys ? gold(count) : ingots(order.Price * groups(count)));
    (buys ? owner->of<Trades>().Bought : owner->of<Trades>().Sold).push_back(log);
  }
  order.Count -= count;
  world.of<Exchange>().LastTrade = {.Price = order.Price, .DtTransaction = DateTime::Now()};
  return log;
}

// A purchase order suits at goldPrice or more, a sale order at goldPrice or less, once it has
// stood for over 5 minutes. A sale at 8 is therefore taken, while a purchase at 8 waits for
// another player or expires. The time of placing isn't stored, so it is derived from DtExpire.
bool suitsSimulatedPlayers(const World& world, const CLS_DesignInfo& order) {
  constexpr double minutesToFind = 5;
  const Player* owner = world.find(order.Puid);
  return owner && !isSimulated(*owner) && (order.DesignMode == buying ? order.Price >= goldPrice : order.Price <= goldPrice) &&
         (DateTime::Now() - order.DtExpire.AddDays(-daysStanding)).TotalMinutes() > minutesToFind;
}

std::vector<CLS_DesignInfo>& updateOrders(World& world) {
  auto& orders = world.of<Exchange>().Orders;
  for (auto& order : orders)
    if (suitsSimulatedPlayers(world, order)) fill(world, order, order.Count);
    else if (order.DtExpire <= DateTime::Now()) giveBack(world, order);
  // Erasing waits until the loop is over, because erasing inside it would invalidate the
  // iteration. This also removes orders that a request has emptied since the last update.
  std::erase_if(orders, [](const CLS_DesignInfo& order) { return order.Count <= 0; });
  return orders;
}
const EverySecond trading{[](Player& player) { updateOrders(player.world); }};

std::vector<CLS_DesignInfo>& ordersOf(World& world) {
  auto& orders = updateOrders(world);
  // Counts all orders, also those of real players. Below 10, each simulated player adds one order:
  // odd ids buy, even ids sell.
  if (orders.size() < 10)
    for (Player* lord : simulatedPlayers(world)) {
      const int mode = lord->id() % 2 ? buying : int(EDesignMode::ShelvesSell);
      const int price = mode == buying ? chance().between(3, goldPrice) : goldPrice;
      place(*lord, mode, price, std::int64_t(number(EGlobalId::资源上架最低限制)) * chance().between(1, 20));
    }
  return orders;
}

// Erases the order without calling fill, so no gold, logs or LastTrade change. Orders of real
// players are skipped.
const Crowd traders("orders", 20, [](Player& player, int) {  // simulated players accept each other's orders
  auto& orders = ordersOf(player.world);
  const auto first = std::ranges::find_if(orders, [&](const CLS_DesignInfo& order) {
    const Player* owner = player.world.find(order.Puid);
    return owner && isSimulated(*owner);
  });
  if (first != orders.end()) orders.erase(first);
});

// The returned reference is valid only until the book changes, so use it before calling
// updateOrders or place again.
CLS_DesignInfo& orderIn(World& world, std::int64_t id) {
  auto& orders = ordersOf(world);
  const auto at = std::ranges::find(orders, id, &CLS_DesignInfo::Id);
  if (at == orders.end()) refuse(EProtocolResult::交易单子已经交易);
  return *at;
}

const Answers exchange{
    answer([](Player& player, const C2G_Exchange_List& request) {
      constexpr std::size_t page = ordersPerPage;
      std::vector<CLS_DesignInfo> wanted;
      // Each order is copied, so that TsRemainder is set for the reply and not in the book.
      for (auto order : ordersOf(player.world)) {
        const bool own = order.Puid == player.id();
        if (order.DesignMode != request.DesignMode || own != (EDesignFlag(request.DesignFlag) == EDesignFlag::Self)) continue;
        order.TsRemainder = order.DtExpire - DateTime::Now();
        wanted.push_back(order);
      }
      // Negating the price puts the highest bid first, while sales start with the lowest price.
      // The stable sort keeps older orders first among equal prices.
      std::ranges::stable_sort(wanted, {}, [](const CLS_DesignInfo& order) {  // the best price first
        return order.DesignMode == buying ? -order.Price : order.Price;
      });
      G2C_Exchange_List reply{.DesignFlag = request.DesignFlag,
                              .DesignMode = request.DesignMode,
                              .PageIndex = request.PageIndex,
                              .DesignCount = std::int32_t(wanted.size()),
                              .TransactionInfo = player.world.of<Exchange>().LastTrade};
      // Pages count from 1, and smaller numbers are treated as 1. A page past the end starts at
      // wanted.size() and so is empty.
      const auto first = std::min(wanted.size(), std::size_t(std::max(request.PageIndex, 1) - 1) * page);
      reply.ListDesign.assign(wanted.begin() + std::ptrdiff_t(first),
                              wanted.begin() + std::ptrdiff_t(std::min(wanted.size(), first + page)));
      return reply;
    }),

    answer([](Player& player, const C2G_Exchange_Shelves& request) {
      checkCount(request.Count);
      if (request.Count > number(EGlobalId::资源上架数量限制)) refuse(EProtocolResult::交易上架数目太大);
      if (request.Price < 1 || request.Price > number(EGlobalId::资源上架单价上限)) refuse(EProtocolResult::数量不合法);
      const bool buys = request.DesignMode == buying;
      const auto& charges = player.privileges();
      // The whole amount is charged in advance: a purchase of 3 groups at price 9 costs 27 ingots,
      // a sale costs the gold itself. The fee charged next isn't part of what giveBack returns.
      player.pay({buys ? ingots(request.Price * groups(request.Count)) : gold(request.Count)});
      player.payGold(buys ? charges.ExchangeBuyCost : charges.ExchangeSellCost);
      place(player, request.DesignMode, request.Price, request.Count);
      return G2C_Exchange_Shelves{.DesignMode = request.DesignMode, .DesignInfo = player.world.of<Exchange>().Orders.back()};
    }),
    answer([](Player& player, const C2G_Exchange_Revoke& request) {
      auto& order = orderIn(player.world, request.Id);
      if (order.Puid != player.id()) refuse(EProtocolResult::只能撤销自己的单子);
      giveBack(player.world, order);
      return G2C_Exchange_Revoke{};
    }),

    answer([](Player& player, const C2G_Exchange_Transaction& request) {
      auto& order = orderIn(player.world, request.Id);
      if (order.Puid == player.id()) refuse(EProtocolResult::不能买卖自己的交易单);
      checkCount(request.Count);
      if (request.Count > order.Count) refuse(EProtocolResult::交易数量超过单子数量);
      const auto price = ingots(order.Price * groups(request.Count)), wares = gold(request.Count);
      // The player takes the opposite side of the order: he sells if its owner buys.
      const bool sells = order.DesignMode == buying;
      player.pay({sells ? wares : price});
      player.gain(sells ? price : wares);
      (sells ? player.of<Trades>().Sold : player.of<Trades>().Bought).push_back(fill(player.world, order, request.Count));
      // The order is still in the book even if its Count is now 0, so the reference can be used
      // for the reply.
      return G2C_Exchange_Transaction{.DesignMode = order.DesignMode, .DesignInfo = order};
    }),
    answer([](Player& player, const C2G_GetTransactionLogList& request) {
      const auto& trades = player.of<Trades>();
      return G2C_GetTransactionLogList{.Type = request.Type,
                                       .ListTransactionLog = request.Type == 1 ? trades.Bought : trades.Sold};
    }),
};

}  // namespace
