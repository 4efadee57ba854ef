#pragma once
// One trade offer in the trading house: an item, a piece of equipment or a general.
#include <variant>

#include "data/market_categories.h"
#include "protocol/economy/Auction.h"

struct CocInfo {
  CLS_AuctionInfoBase mAuctionInfo;  // mAuctionInfo.Price is the price of one unit
  std::variant<CLS_ItemInfo, CLS_EquipInfo, CLS_WarriorInfo> mGoodsObj;

  ECocGoodsType kind() const;
  std::int32_t configId() const;
  std::int32_t count() const;  // number of units; 1 for equipment and generals
  std::int64_t price() const { return mAuctionInfo.Price * count(); }

  struct Traits {  // properties of the goods, from the table of items, equipment or generals
    EGoodsType goodsType{};
    std::int32_t subType = 0, quality = 0;
    std::string name;  // a text key
  };
  Traits traits() const;
};
