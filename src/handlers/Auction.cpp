#include "handlers/Auction.h"

#include "net/Handlers.h"
#include "stores/CocInfoMgr.h"

namespace {

template <class Message>
Handler handOver(std::string operation, void (CocInfoMgr::*take)(const Message&)) {
  return on<Message>(std::move(operation), [take](const auto& answer) { (CocInfoMgr::Instance().*take)(answer.body); });
}

void logged(const Received<G2C_Auction_GetLog>& answer) {
  auto& house = CocInfoMgr::Instance();
  const auto type = EAuctionLogType(answer.body.AuctionLogType);
  if (type == EAuctionLogType::Sell) house.AuctionSellLog(answer.body.ListAuctionLog);
  if (type == EAuctionLogType::Buy) house.AuctionBuyLog(answer.body.ListAuctionLog);
}

const Handlers handlers{
    handOver("ReceiveAuctionItemList", &CocInfoMgr::ListItemInfoByServer),
    handOver("ReceiveAuctionEquipList", &CocInfoMgr::ListEquipInfoByServer),
    handOver("ReceiveAuctionWarriorList", &CocInfoMgr::ListWarriorInfoByServer),
    handOver("ReceiveAuctionSearch", &CocInfoMgr::SearchInfo),
    handOver("ReceiveAuctionBuyItem", &CocInfoMgr::BuyItemInfoByServer),
    handOver("ReceiveAuctionBuyEquip", &CocInfoMgr::BuyEquipInfoByServer),
    handOver("ReceiveAuctionBuyWarrior", &CocInfoMgr::BuyWarriorInfoByServer),

    handOver("ReceiveAuctionSellListOfSelf", &CocInfoMgr::InitSell),
    handOver("ReceiveAuctionSellItem", &CocInfoMgr::SellItemInfoByServer),
    handOver("ReceiveAuctionSellEquip", &CocInfoMgr::SellEquipInfoByServer),
    handOver("ReceiveAuctionSellWarrior", &CocInfoMgr::SellWarriorInfoByServer),
    handOver("ReceiveAuctionReturnItem", &CocInfoMgr::ReturnItemInfoByServer),
    handOver("ReceiveAuctionReturnEquip", &CocInfoMgr::ReturnEquipInfoByServer),
    handOver("ReceiveAuctionReturnWarrior", &CocInfoMgr::ReturnWarriorInfoByServer),

    on<G2C_Auction_GetLog>("ReceiveAuctionSellRecord", logged),
};

}  // namespace
