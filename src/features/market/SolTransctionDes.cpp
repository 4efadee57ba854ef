/*
 * Shows a past trade. The log holds only a configuration ID, so a CocInfo is built from it for the
 * icon and name code that offers also use.
 */
#include "features/market/SolTransctionDes.h"

void SolTransctionDes::SetItemInfo(const CLS_AuctionLog& trade, UIBase& screen) {
  CocInfo goods;
  switch (EAuctionLogItemType(trade.AuctionLogItemType)) {
    // Only items carry a count; equipment and warriors are traded singly.
    case EAuctionLogItemType::Item: goods.mGoodsObj = CLS_ItemInfo{.Id = trade.ConfigId, .Count = trade.Count}; break;
    case EAuctionLogItemType::Equip: goods.mGoodsObj = CLS_EquipInfo{.ConfigId = trade.ConfigId}; break;
    case EAuctionLogItemType::Warrior: goods.mGoodsObj = CLS_WarriorInfo{.ConfigId = trade.ConfigId}; break;
  }
  icon_.show(goods, screen, *Tran_TranDesIcon, false);
  showGoodsName(Txt_TranDesName, goods);
  Txt_TranDesNum.show(trade.Price);
}
