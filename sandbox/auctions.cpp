// The trading house, where players buy and sell items, equipment and generals for gold. Simulated players also sell there, and
// buy goods that have a fair price.
#include <fmt/format.h>

#include <algorithm>
#include <optional>

#include "answers.h"
#include "chance.h"
#include "constants.h"
#include "crowd.h"
#include "data/tables/items.h"
#include "data/tables/lord.h"
#include "data/tables/market.h"
#include "data/tables/warriors.h"
#include "deeds.h"
#include "generals.h"
#include "mails.h"
#include "protocol/economy/Auction.h"
#include "rules/generals.h"
#include "rules/prices.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

// The three lists share LastId, so an offer's id is unique across items, equipment and generals.
// The goods in an offer have left their owner's possession and exist here alone until they are
// sold or returned.
struct House {
  std::int64_t LastId{};
  std::vector<CLS_AuctionInfoItem> Items;
  std::vector<CLS_AuctionInfoEquip> Equips;
  std::vector<CLS_AuctionInfoWarrior> Warriors;
};

struct AuctionLogs {
  std::vector<CLS_AuctionLog> Bought, Sold;
  std::int32_t Offers{};  // number of the player's own offers, counted every second; if it changes, the client gets a new list
};

// --- the three kinds of wares -------------------------------------------------------------------------------------------

template <class Offer>
auto& ware(Offer& offer) {
  // The member is chosen at compile time, so that the templates below work for the three types of
  // offer. The result is a reference; assigning to it changes the offer.
  if constexpr (requires { offer.ItemInfo; }) return offer.ItemInfo;
  else if constexpr (requires { offer.EquipInfo; }) return offer.EquipInfo;
  else return offer.WarriorInfo;
}

// Starts a log entry; callers add the price and the other party's name. Count also serves as the
// multiplier for prices, which are per piece: equipment and generals count as 1.
CLS_AuctionLog describe(const CLS_ItemInfo& item) { return {int(EAuctionLogItemType::Item), item.Id, item.Count}; }
CLS_AuctionLog describe(const CLS_EquipInfo& piece) { return {int(EAuctionLogItemType::Equip), piece.ConfigId, 1}; }
CLS_AuctionLog describe(const CLS_WarriorInfo& general) { return {int(EAuctionLogItemType::Warrior), general.ConfigId, 1}; }

// Returns 0 for an item that is no longer in the table. list() compares the result with the
// category that the client has selected.
std::int32_t goodsType(const CLS_ItemInfo& item) {
  const auto* config = row<ConfigItem>(item.Id);
  return config ? config->GoodsType : 0;
}
std::int32_t goodsType(const CLS_EquipInfo& piece) {
  const auto* config = row<ConfigEquip>(piece.ConfigId);
  return config ? config->GoodsType : 0;
}
std::int32_t goodsType(const CLS_WarriorInfo& general) { return row<ConfigWarrior>(general.ConfigId) ? int(EGoodsType::武将) : 0; }

bool canTrade(const CLS_ItemInfo& item) {
  const auto* config = row<ConfigItem>(item.Id);
  return config && config->CanTrade;
}
bool canTrade(const CLS_EquipInfo& piece) { return row<ConfigEquip>(piece.ConfigId); }  // only items have become untradable
bool canTrade(const CLS_WarriorInfo& general) { return row<ConfigWarrior>(general.ConfigId); }

std::string nameOf(const CLS_ItemInfo& item) {
  const auto* config = row<ConfigItem>(item.Id);
  return config ? config->Name : "道具";  // item
}
std::string nameOf(const CLS_EquipInfo& piece) { return piece.MarkName; }
std::string nameOf(const CLS_WarriorInfo& general) { return general.MarkName; }

// The overloads of hand() give goods to a player, whether he bought them, took them back or got
// them back after two days.
void hand(Player& player, const CLS_ItemInfo& item) {
  player.gain({.Type = EAwardType::道具, .ConfigId = item.Id, .Count = item.Count});
}
void hand(Player& player, const CLS_EquipInfo& piece) { player.equips.push_back(piece); }
// The general is added first, so that refresh() works on the player's own copy. Adding can move
// the other generals in memory, which invalidates references to them.
void hand(Player& player, const CLS_WarriorInfo& general) { generals::refresh(player, player.warriors.emplace_back(general)); }

// --- prices and fees ----------------------------------------------------------------------------------------------------

// Returns the usual price of an item. The part of a sale price above it is taxed at a different rate (rules::saleTax). Empty for
// souls (items that can be exchanged for a general), because they aren't taxed.
std::optional<std::int64_t> usualPrice(const CLS_ItemInfo& item) {
  const auto* config = row<ConfigItem>(item.Id);
  if (!config || config->GoodsType == int(EGoodsType::武将将魂)) return {};
  return config->MaxTradePrice;
}
std::optional<std::int64_t> usualPrice(const CLS_EquipInfo& piece) {
  return rules::usualPrice(piece, table<ConfigEquipIntensify>());
}
std::optional<std::int64_t> usualPrice(const CLS_WarriorInfo& general) {
  return rules::usualPrice(known<ConfigWarrior>(general.ConfigId), general.AdvanceLv);
}

template <class Ware>
std::int64_t tax(const Ware& what, std::int64_t price) {
  // The tax covers the whole lot, as Count is passed along; paySeller() subtracts it from the
  // price of the whole lot. Goods without a usual price are free of tax.
  const auto usual = usualPrice(what);
  if (!usual) return 0;
  return rules::saleTax(price, *usual, describe(what).Count, known<ConfigVipPrivilege>(0).CocSellTax,
                        number(EGlobalId::拍卖行溢价超出部分税率));
}

// Returns the price at which simulated players sell. They buy at this price or a lower one.
std::int64_t fairPrice(std::int64_t minimum) { return 2 * minimum + 1; }
// A minimum price of 50 gives a fair price of 101, and a minimum of 0 still gives 1, the lowest
// price that payListing() accepts.
std::int64_t fairPrice(const CLS_ItemInfo& item) { return fairPrice(known<ConfigItem>(item.Id).MinTradePrice); }
std::int64_t fairPrice(const CLS_EquipInfo& piece) { return fairPrice(known<ConfigEquip>(piece.ConfigId).MinTradePrice); }
std::int64_t fairPrice(const CLS_WarriorInfo& general) { return fairPrice(known<ConfigWarrior>(general.ConfigId).MinTradePrice); }

// Checks the price per piece, then charges the listing fee. The fee isn't refunded when the goods
// are taken back or remain unsold.
void payListing(Player& seller, std::int64_t price) {
  if (price < 1) refuse(EProtocolResult::出售价格太低);
  if (price > number(EGlobalId::资源上架单价上限)) refuse(EProtocolResult::数量不合法);
  seller.payGold(seller.privileges().CocSellCost);
}

template <class Ware>
Ware take(std::vector<Ware>& all, std::int64_t id) {
  const auto at = std::ranges::find(all, id, &Ware::Id);
  if (at == all.end()) refuse(EProtocolResult::交易对象错误);
  // Copied before the erasure, which invalidates the iterator.
  const auto taken = *at;
  all.erase(at);
  return taken;
}

// --- offers -------------------------------------------------------------------------------------------------------------

constexpr int daysListed = 2;

// Lists goods for two days. It doesn't take them from the seller, so a caller must have removed
// them from his possession before. The reference points into the vector and is valid until offers
// are added or erased.
template <class Offer, class Ware>
Offer& offer(std::vector<Offer>& offers, Player& seller, const Ware& what, std::int64_t price) {
  auto& made = offers.emplace_back();
  made.AuctionInfoBase = {.Id = ++seller.world.of<House>().LastId,
                          .Puid = seller.id(),
                          .Name = seller.base.Name,
                          .Price = price,
                          .Review = price > 10 * fairPrice(what),
                          .DtExpire = DateTime::Now().AddDays(daysListed)};
  ware(made) = what;
  return made;
}

template <class Offer>
void paySeller(World& world, const Offer& offer, const std::string& buyer) {
  Player* seller = world.find(offer.AuctionInfoBase.Puid);
  // The seller may have been removed from the world since he listed the goods; then nobody
  // receives the gold.
  if (!seller) return;
  auto log = describe(ware(offer));
  log.PlayerName = buyer;
  log.Price = offer.AuctionInfoBase.Price;
  // Three items at 100 each with a tax of 15 bring the seller 285.
  const auto earned = log.Price * log.Count - tax(ware(offer), log.Price);
  seller->gain({.Type = EAwardType::金币, .Count = earned});
  seller->of<AuctionLogs>().Sold.push_back(log);
  post(*seller, {.MailInfo = {.Title = "交易所售出"},  // mail to the seller: his goods were sold
                 .Body = fmt::format("{}买下了主公的{}，税后所得{}金币已入库。", buyer, nameOf(ware(offer)), earned)});
}

// Updates the offers. For the first minute, an expensive offer is under review, and nobody can buy it. After five minutes, a
// simulated player buys a player's goods if the price is fair. After two days, unsold goods return to the seller. Items that
// can no longer be traded return at once, as do items and equipment that have been removed from the tables. Generals who have
// been removed stay, because their owner couldn't log in with them.
template <class Offer>
void updateOffers(World& world, std::vector<Offer>& offers) {
  constexpr double minutesToLookInto = 1, minutesToBuy = 5;
  // Returning true removes the offer, so its goods or their price must have reached the seller by
  // then. Nothing called in here may add offers to the same vector or erase them, because erase_if
  // is still walking through it.
  std::erase_if(offers, [&](Offer& offer) {
    auto& terms = offer.AuctionInfoBase;
    Player* seller = world.find(terms.Puid);
    // The time of listing isn't stored but derived from the expiry. A change of daysListed
    // therefore also shifts the computed age of offers that are already listed.
    const auto minutes = (DateTime::Now() - terms.DtExpire.AddDays(-daysListed)).TotalMinutes();
    if (minutes > minutesToLookInto) terms.Review = false;
    const bool tradable = canTrade(ware(offer));
    if constexpr (requires { offer.WarriorInfo; })
      if (!tradable) return false;
    // The order of the tests matters: fairPrice() looks up the goods' table row, which canTrade()
    // has found to exist. Offers of simulated sellers are left to the crowd below.
    if (tradable && seller && !isSimulated(*seller) && minutes > minutesToBuy && terms.Price <= fairPrice(ware(offer))) {
      paySeller(world, offer, oneOf(simulatedPlayers(world))->base.Name);
      return true;
    }
    // What gets past this line is either expired or untradable, and goes back to its seller.
    if (terms.DtExpire > DateTime::Now() && tradable) return false;
    // Without a seller there is nobody to return the goods to, so they vanish with the offer.
    if (!seller) return true;
    hand(*seller, ware(offer));
    post(*seller, {.MailInfo = {.Title = "交易所退回"},  // mail to the seller: nobody has bought his goods
                   .Body = fmt::format("主公出售的{}无人购买，现已退还。", nameOf(ware(offer)))});
    return true;
  });
}

// Brings the offers up to date whenever somebody looks at them, so the effects of elapsed time are
// applied before a request is answered.
House& updateOffers(World& world) {
  auto& house = world.of<House>();
  updateOffers(world, house.Items);
  updateOffers(world, house.Equips);
  updateOffers(world, house.Warriors);
  return house;
}

// Also refills the house when it holds fewer than 20 offers in total. Requests come through here,
// so that a player doesn't find the house nearly empty.
House& houseOf(World& world) {
  auto& house = updateOffers(world);
  if (house.Items.size() + house.Equips.size() + house.Warriors.size() >= 20) return house;
  for (Player* lord : simulatedPlayers(world)) {
    // One random item per simulated player; if it can't be traded or has no minimum price, this
    // player offers no item in this round. The number of new offers therefore varies.
    const auto& item = oneOf(table<ConfigItem>());
    if (item.CanTrade && item.MinTradePrice)
      offer(house.Items, *lord, CLS_ItemInfo{item.Id, chance().between(1, 10)}, fairPrice(item.MinTradePrice));
    const auto& piece = oneOf(table<ConfigEquip>());
    if (piece.CanTrade) offer(house.Equips, *lord, generals::makeEquip(piece.Id), fairPrice(piece.MinTradePrice));
    const auto& general = oneOf(table<ConfigWarrior>());
    // Generals are rarer than other goods: only simulated players whose id is divisible by 4 offer
    // one, and only if the drawn general has a goods type.
    if (lord->id() % 4 == 0 && general.GoodsType)
      offer(house.Warriors, *lord, generals::make(general.Id), fairPrice(general.MinTradePrice));
  }
  // Adds an offer to each category except generals, because the random offers above may leave some categories empty.
  Player& merchant = *simulatedPlayers(world).front();
  for (const auto& category : table<ConfigAuction>()) {
    // GoodsId is looked up among equipment first, then among items. A category found in neither
    // table gets no offer.
    if (const auto* piece = row<ConfigEquip>(category.GoodsId))
      offer(house.Equips, merchant, generals::makeEquip(piece->Id), fairPrice(piece->MinTradePrice));
    else if (const auto* item = row<ConfigItem>(category.GoodsId))
      offer(house.Items, merchant, CLS_ItemInfo{item->Id, 1}, fairPrice(item->MinTradePrice));
  }
  return house;
}

// Simulated players buy each other's oldest offers. The sellers offer the same goods again.
const Crowd buyers("offers", 20, [](Player& player, int) {
  // Moves the oldest suitable offer to the end under a new id and with two full days to run:
  // offers A, B, C become B, C, A. No gold or goods change hands, and offers of real players are
  // skipped.
  const auto sellFirst = [&](auto& offers) {
    const auto sellerOf = [&](const auto& offer) { return player.world.find(offer.AuctionInfoBase.Puid); };
    // New offers are appended, so the first match is the oldest.
    const auto first = std::ranges::find_if(offers, [&](const auto& offer) {
      const Player* seller = sellerOf(offer);
      return seller && isSimulated(*seller) && canTrade(ware(offer));
    });
    if (first == offers.end()) return;
    // A copy, because erase() and offer() both change the vector that the iterator points into.
    const auto sold = *first;
    offers.erase(first);
    offer(offers, *sellerOf(sold), ware(sold), sold.AuctionInfoBase.Price);
  };
  auto& house = houseOf(player.world);
  sellFirst(house.Items);
  sellFirst(house.Equips);
  sellFirst(house.Warriors);
});

// Refuses if the offer has been sold, returned or taken back since the client loaded its list. The
// iterator is valid until the vector changes.
template <class Offer>
typename std::vector<Offer>::iterator find(std::vector<Offer>& offers, std::int64_t id) {
  const auto at = std::ranges::find(offers, id, [](const Offer& offer) { return offer.AuctionInfoBase.Id; });
  if (at == offers.end()) refuse(EProtocolResult::交易单子已经交易);
  return at;
}

template <class Offer>
auto buy(Player& player, std::vector<Offer>& offers, std::int64_t id) {
  const auto at = find(offers, id);
  // Copied, because the terms and the goods are still needed after the offer has been erased.
  const auto bought = *at;
  const auto& terms = bought.AuctionInfoBase;
  if (terms.Puid == player.id()) refuse(EProtocolResult::不能买入自己出售的物品);
  if (terms.Review) refuse(EProtocolResult::错误的交易单号);
  auto log = describe(ware(bought));
  // A refusal undoes changes to the player's data, but the house belongs to the world. So the
  // checks and the payment come before the offer is erased. The price is per piece: five items at
  // 20 cost 100.
  player.pay({{.Type = EAwardType::金币, .Count = terms.Price * log.Count}});
  hand(player, ware(bought));
  offers.erase(at);
  log.Price = terms.Price;
  // The buyer's log names the seller, while paySeller() writes the buyer's name into the seller's
  // log.
  log.PlayerName = terms.Name;
  player.of<AuctionLogs>().Bought.push_back(log);
  paySeller(player.world, bought, player.base.Name);
  did(player, Deed::WareBought);
  return ware(bought);
}

// Ends an offer early. This also works while the offer is under review, because the owner is the
// only thing checked.
template <class Offer>
auto takeBack(Player& player, std::vector<Offer>& offers, std::int64_t id) {
  const auto at = find(offers, id);
  if (at->AuctionInfoBase.Puid != player.id()) refuse(EProtocolResult::不是你出售的物品);
  const auto what = ware(*at);
  hand(player, what);
  offers.erase(at);
  return what;
}

// Takes the offers by value, so that the remaining time is written into copies for the client and
// the stored offers stay unchanged.
template <class Offer, class Test>
OrderedMap<std::int64_t, Offer> select(std::vector<Offer> offers, Test test) {
  OrderedMap<std::int64_t, Offer> selected;
  for (auto& offer : offers) {
    offer.AuctionInfoBase.TsRemainder = offer.AuctionInfoBase.DtExpire - DateTime::Now();
    if (test(offer)) selected[offer.AuctionInfoBase.Id] = offer;
  }
  return selected;
}

// Hides a player's own offers and those under review from lists and searches. buy() refuses both
// as well, since a request can name an id that wasn't listed.
bool isOfferedTo(const Player& player, const CLS_AuctionInfoBase& terms) { return terms.Puid != player.id() && !terms.Review; }

// Sorts and filters a copy of the offers, then cuts out the requested page. The last parameter
// names the reply's member that receives the page, since it differs between the three kinds of
// goods.
template <class Reply, class Request, class Offer>
Reply list(const Player& player, const Request& request, std::vector<Offer> offers,
           OrderedMap<std::int64_t, Offer> Reply::* into) {
  constexpr std::size_t page = offersPerPage;
  // The sort is stable and the price is negated for descending order, so offers with equal prices
  // stay oldest first in both directions.
  std::ranges::stable_sort(offers, {}, [&](const Offer& offer) {
    return request.Order == 0 ? offer.AuctionInfoBase.Price : -offer.AuctionInfoBase.Price;
  });
  std::erase_if(offers, [&](Offer& offer) {
    return goodsType(ware(offer)) != request.SubType || !isOfferedTo(player, offer.AuctionInfoBase);
  });
  // TotalCount is taken after filtering but before paging, so it covers all pages.
  Reply reply{.Order = request.Order,
              .SubType = request.SubType,
              .PageIndex = request.PageIndex,
              .TotalCount = std::int32_t(offers.size())};
  // Pages count from 1, and lower numbers are treated as 1. With 10 offers per page, page 3 would
  // start at offer 20. The minimum makes a page beyond the end empty.
  const auto first = std::min(offers.size(), std::size_t(std::max(request.PageIndex, 1) - 1) * page);
  offers.erase(offers.begin(), offers.begin() + std::ptrdiff_t(first));
  if (offers.size() > page) offers.resize(page);
  // The offers are already filtered; select() is used here for the remaining times and the map.
  reply.*into = select(std::move(offers), [](const Offer&) { return true; });
  return reply;
}

// Reply must begin with its maps of items, equipment and generals in this order, because they are
// initialized by position.
template <class Reply, class Test>
Reply all(Player& player, Test test) {
  const auto& house = houseOf(player.world);
  return {select(house.Items, test), select(house.Equips, test), select(house.Warriors, test)};
}

// Unlike isOfferedTo(), this test includes offers under review, so a seller sees his goods while
// they can't be bought yet.
G2C_Auction_Onsale offersOf(Player& player) {
  return all<G2C_Auction_Onsale>(player, [&](const auto& offer) { return offer.AuctionInfoBase.Puid == player.id(); });
}

// Sends the list of a player's own offers to him when their number has changed, for example after a sale.
const EverySecond selling{[](Player& player) {
  // Uses updateOffers() instead of houseOf(), so that this check, which runs every second, doesn't
  // refill the house.
  const auto& house = updateOffers(player.world);
  const auto own = [&](const auto& offers) {
    return std::ranges::count(offers, player.id(), [](const auto& offer) { return offer.AuctionInfoBase.Puid; });
  };
  const auto count = std::int32_t(own(house.Items) + own(house.Equips) + own(house.Warriors));
  if (std::exchange(player.of<AuctionLogs>().Offers, count) != count) player.tell(offersOf(player));
}};

const Answers auctions{
    answer([](Player& player, const C2G_Auction_ListItem& request) {
      return list(player, request, houseOf(player.world).Items, &G2C_Auction_ListItem::DictItem);
    }),
    answer([](Player& player, const C2G_Auction_ListEquip& request) {
      return list(player, request, houseOf(player.world).Equips, &G2C_Auction_ListEquip::DictEquip);
    }),
    answer([](Player& player, const C2G_Auction_ListWarrior& request) {
      return list(player, request, houseOf(player.world).Warriors, &G2C_Auction_ListWarrior::DictWarrior);
    }),
    answer([](Player& player, const C2G_Auction_Search& request) {
      return all<G2C_Auction_Search>(player, [&](auto& offer) {
        // Finds the search key anywhere in the name, byte for byte.
        return isOfferedTo(player, offer.AuctionInfoBase) && nameOf(ware(offer)).find(request.SearchKey) != std::string::npos;
      });
    }),
    answer([](Player& player, const C2G_Auction_Onsale&) { return offersOf(player); }),

    answer([](Player& player, const C2G_Auction_SellItem& request) {
      // Zero and negative counts must be rejected before the count is used as a cost and as a
      // multiplier of the price.
      if (request.ItemInfo.Count < 1) refuse(EProtocolResult::数量不合法);
      if (!known<ConfigItem>(request.ItemInfo.Id).CanTrade) refuse(EProtocolResult::不可交易);
      // Paying with the item itself takes it out of the player's stock. If payListing() then
      // refuses the price, the undo of the refused request restores the item.
      player.pay({{.Type = EAwardType::道具, .ConfigId = request.ItemInfo.Id, .Count = request.ItemInfo.Count}});
      payListing(player, request.Price);
      return G2C_Auction_SellItem{offer(houseOf(player.world).Items, player, request.ItemInfo, request.Price), request.ItemInfo};
    }),
    answer([](Player& player, const C2G_Auction_SellEquip& request) {
      payListing(player, request.Price);
      // The piece has to be taken before its table row is known. If it turns out to be untradable,
      // the refusal gives back both the piece and the fee.
      const auto piece = take(player.equips, request.EquipId);
      if (!known<ConfigEquip>(piece.ConfigId).CanTrade) refuse(EProtocolResult::不可交易);
      return G2C_Auction_SellEquip{offer(houseOf(player.world).Equips, player, piece, request.Price)};
    }),
    answer([](Player& player, const C2G_Auction_SellWarrior& request) {
      payListing(player, request.Price);
      // A reference into player.warriors, so it must not be used after take() below has removed
      // the general.
      const auto& general = generals::of(player, request.WarriorId);
      if (general.Binding) refuse(EProtocolResult::武将不可出售);
      generals::checkFree(player, {general.Id});
      return G2C_Auction_SellWarrior{
          offer(houseOf(player.world).Warriors, player, take(player.warriors, request.WarriorId), request.Price)};
    }),

    answer([](Player& player, const C2G_Auction_BuyItem& request) {
      return G2C_Auction_BuyItem{buy(player, houseOf(player.world).Items, request.Id)};
    }),
    answer([](Player& player, const C2G_Auction_BuyEquip& request) {
      return G2C_Auction_BuyEquip{buy(player, houseOf(player.world).Equips, request.Id)};
    }),
    answer([](Player& player, const C2G_Auction_BuyWarrior& request) {
      return G2C_Auction_BuyWarrior{buy(player, houseOf(player.world).Warriors, request.Id)};
    }),
    answer([](Player& player, const C2G_Auction_ReturnItem& request) {
      return G2C_Auction_ReturnItem{takeBack(player, houseOf(player.world).Items, request.Id)};
    }),
    answer([](Player& player, const C2G_Auction_ReturnEquip& request) {
      return G2C_Auction_ReturnEquip{takeBack(player, houseOf(player.world).Equips, request.Id)};
    }),
    answer([](Player& player, const C2G_Auction_ReturnWarrior& request) {
      return G2C_Auction_ReturnWarrior{takeBack(player, houseOf(player.world).Warriors, request.Id)};
    }),

    answer([](Player& player, const C2G_Auction_GetLog& request) {
      const auto& logs = player.of<AuctionLogs>();
      // A log type other than Sell gets the purchases.
      const bool sold = EAuctionLogType(request.AuctionLogType) == EAuctionLogType::Sell;
      return G2C_Auction_GetLog{.AuctionLogType = request.AuctionLogType, .ListAuctionLog = sold ? logs.Sold : logs.Bought};
    }),
};

}  // namespace
