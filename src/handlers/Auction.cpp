/*
 * Routes the answers of the trading house to CocInfoMgr, which holds its state. Lists and sales
 * pass on the whole answer, while purchases and returns pass on only the offer's id from the
 * request. Search results and logs need a decision first, so they have handlers of their own.
 */
#include "handlers/Auction.h"

#include "net/Handlers.h"
#include "stores/CocInfoMgr.h"

namespace {

// Message is deduced from the parameter of `take`, so the method alone decides which answer the
// handler is for. An overloaded method would need an explicit Message.
template <class Message>
Handler handOver(std::string operation, void (CocInfoMgr::*take)(const Message&)) {
  return on<Message>(std::move(operation), [take](const auto& answer) { (CocInfoMgr::Instance().*take)(answer.body); });
}

// Returns a handler that passes the id of a trade offer to `settle`. The handler reads the id from the request, because the
// answer doesn't contain it.
template <class Request, class Answer>
Handler settles(std::string operation, void (CocInfoMgr::*settle)(std::int64_t offer)) {
  // Nothing is settled if no request of this type is current, because then the offer is unknown.
  const auto handle = [settle](const auto&) {
    if (const auto request = currentRequest<Request>()) (CocInfoMgr::Instance().*settle)(request->Id);
  };
  return on<Answer>(std::move(operation), handle).gives();
}

void found(const Received<G2C_Auction_Search>& answer) {
  auto& house = CocInfoMgr::Instance();
  // Ignores refreshed search results if the player has opened a category in the meantime.
  if (!isBackgroundRefresh() || house.showsSearchResults()) house.SearchInfo(answer.body);
}

void logged(const Received<G2C_Auction_GetLog>& answer) {
  auto& house = CocInfoMgr::Instance();
  // The server sends sales and purchases in the same message, and the type selects the list to
  // fill. Logs of other types are ignored.
  const auto type = EAuctionLogType(answer.body.AuctionLogType);
  if (type == EAuctionLogType::Sell) house.AuctionSellLog(answer.body.ListAuctionLog);
  if (type == EAuctionLogType::Buy) house.AuctionBuyLog(answer.body.ListAuctionLog);
}

// `settles` needs both message types spelled out, request first, because a method that takes only
// an id reveals neither.
const Handlers handlers{
    handOver("ReceiveAuctionItemList", &CocInfoMgr::ListItemInfoByServer).reads(),
    handOver("ReceiveAuctionEquipList", &CocInfoMgr::ListEquipInfoByServer).reads(),
    handOver("ReceiveAuctionWarriorList", &CocInfoMgr::ListWarriorInfoByServer).reads(),
    on<G2C_Auction_Search>("ReceiveAuctionSearch", found).reads(),
    settles<C2G_Auction_BuyItem, G2C_Auction_BuyItem>("ReceiveAuctionBuyItem", &CocInfoMgr::BuyItemInfoByServer),
    settles<C2G_Auction_BuyEquip, G2C_Auction_BuyEquip>("ReceiveAuctionBuyEquip", &CocInfoMgr::BuyEquipInfoByServer),
    settles<C2G_Auction_BuyWarrior, G2C_Auction_BuyWarrior>("ReceiveAuctionBuyWarrior", &CocInfoMgr::BuyWarriorInfoByServer),

    handOver("ReceiveAuctionSellListOfSelf", &CocInfoMgr::InitSell).reads(),
    handOver("ReceiveAuctionSellItem", &CocInfoMgr::SellItemInfoByServer).gives(),
    handOver("ReceiveAuctionSellEquip", &CocInfoMgr::SellEquipInfoByServer).gives(),
    handOver("ReceiveAuctionSellWarrior", &CocInfoMgr::SellWarriorInfoByServer).gives(),
    settles<C2G_Auction_ReturnItem, G2C_Auction_ReturnItem>("ReceiveAuctionReturnItem", &CocInfoMgr::ReturnItemInfoByServer),
    settles<C2G_Auction_ReturnEquip, G2C_Auction_ReturnEquip>("ReceiveAuctionReturnEquip", &CocInfoMgr::ReturnEquipInfoByServer),
    settles<C2G_Auction_ReturnWarrior, G2C_Auction_ReturnWarrior>("ReceiveAuctionReturnWarrior",
                                                                  &CocInfoMgr::ReturnWarriorInfoByServer),

    on<G2C_Auction_GetLog>("ReceiveAuctionSellRecord", logged).reads(),
};

}  // namespace
