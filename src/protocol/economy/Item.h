#pragma once
// The bag: listing, selling, using and combining items. Messages with "Resources" in their name concern items with the same
// effect (EUseEffect), such as all items that contain wood.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct C2G_Item_List : EmptyMessage<2000> {};

struct G2C_Item_List {
  static constexpr EProtocolId ProtocolId{2001};
  std::vector<CLS_ItemInfo> ListItem;  // all items in the bag
};

struct C2G_Item_Sell {
  static constexpr EProtocolId ProtocolId{2002};
  std::int32_t Id{};
  std::int32_t Count{};
};

struct G2C_Item_Sell {
  static constexpr EProtocolId ProtocolId{2003};
  std::vector<CLS_ItemInfo> ListItem;  // all items in the bag
};

struct C2G_Item_Use {
  static constexpr EProtocolId ProtocolId{2004};
  std::int32_t Id{};
  std::int32_t Count{};
};

struct G2C_Item_Use {
  static constexpr EProtocolId ProtocolId{2005};
  std::int32_t Id{};
  std::int32_t Count{};
  std::vector<CLS_ItemInfo> ListItem;  // all items in the bag
  std::vector<CLS_AwardItem> ListAward;
  std::vector<CLS_ListAwardItem> ListListAward;  // awards of each opened chest
};

struct C2G_Item_Compound {
  static constexpr EProtocolId ProtocolId{2006};
  std::int32_t ConfigId{};
};

struct G2C_Item_Compound {
  static constexpr EProtocolId ProtocolId{2007};
  std::int32_t ConfigId{};
  std::vector<CLS_ItemInfo> ListItem;  // all items in the bag
};

struct C2G_Item_ResourcesList {
  static constexpr EProtocolId ProtocolId{2008};
  std::int32_t Type{};  // effect of the items, such as giving wood (EUseEffect)
};

struct G2C_Item_ResourcesList {
  static constexpr EProtocolId ProtocolId{2009};
  std::vector<CLS_ShopGoodsInfo> ListItem;
};

struct C2G_Item_ResourcesUse {
  static constexpr EProtocolId ProtocolId{2010};
  std::vector<CLS_ShopGoodsInfo> Items;  // ids and counts of the items to use
  std::int32_t Type{};                   // effect of the items, such as giving wood (EUseEffect)
};

struct G2C_Item_ResourcesUse {
  static constexpr EProtocolId ProtocolId{2011};
  std::vector<CLS_ShopGoodsInfo> ListItem;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Item_ResourcesBuy {
  static constexpr EProtocolId ProtocolId{2012};
  std::int32_t ID{};  // the item to buy (ConfigShopSpeedUp::Id)
  std::int32_t Amount{};
  std::int32_t Type{};  // effect of the items, such as giving wood (EUseEffect)
};

struct G2C_Item_ResourcesBuy {
  static constexpr EProtocolId ProtocolId{2013};
  std::vector<CLS_ShopGoodsInfo> ListItem;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Item_CombatUse {
  static constexpr EProtocolId ProtocolId{2014};
  std::int32_t Id{};
  std::int32_t Count{};
  std::int32_t CombatType{};  // effect of the item in the battle (ConfigBuff::Id)
};

struct G2C_Item_CombatUse {
  static constexpr EProtocolId ProtocolId{2015};
  std::int32_t Id{};
  std::int32_t Count{};
  std::int32_t CombatType{};
  std::vector<CLS_ItemInfo> ListItem;  // all items in the bag
};
