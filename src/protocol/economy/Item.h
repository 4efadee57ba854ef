#pragma once
// The bag: listing, selling, using and combining items, and the resource items of one effect.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct C2G_Item_List {
  static constexpr auto ProtocolId = EProtocolId::C2G_ITEM_LIST;
};

struct G2C_Item_List {
  static constexpr auto ProtocolId = EProtocolId::G2C_ITEM_LIST;
  std::vector<CLS_ItemInfo> ListItem;  // the whole bag, as in all answers here that list CLS_ItemInfo
};

struct C2G_Item_Sell {
  static constexpr auto ProtocolId = EProtocolId::C2G_ITEM_SELL;
  std::int32_t Id{};
  std::int32_t Count{};
};

struct G2C_Item_Sell {
  static constexpr auto ProtocolId = EProtocolId::G2C_ITEM_SELL;
  std::vector<CLS_ItemInfo> ListItem;
};

struct C2G_Item_Use {
  static constexpr auto ProtocolId = EProtocolId::C2G_ITEM_USE;
  std::int32_t Id{};
  std::int32_t Count{};
};

struct G2C_Item_Use {
  static constexpr auto ProtocolId = EProtocolId::G2C_ITEM_USE;
  std::int32_t Id{};
  std::int32_t Count{};
  std::vector<CLS_ItemInfo> ListItem;
  std::vector<CLS_AwardItem> ListAward;
  std::vector<CLS_ListAwardItem> ListListAward;  // of each opened box
};

struct C2G_Item_Compound {
  static constexpr auto ProtocolId = EProtocolId::C2G_ITEM_COMPOUND;
  std::int32_t ConfigId{};
};

struct G2C_Item_Compound {
  static constexpr auto ProtocolId = EProtocolId::G2C_ITEM_COMPOUND;
  std::int32_t ConfigId{};
  std::vector<CLS_ItemInfo> ListItem;
};

struct C2G_Item_ResourcesList {
  static constexpr auto ProtocolId = EProtocolId::C2G_ITEM_RESOURCESLIST;
  std::int32_t Type{};  // EUseEffect
};

struct G2C_Item_ResourcesList {
  static constexpr auto ProtocolId = EProtocolId::G2C_ITEM_RESOURCESLIST;
  std::vector<CLS_ShopGoodsInfo> ListItem;
};

struct C2G_Item_ResourcesUse {
  static constexpr auto ProtocolId = EProtocolId::C2G_ITEM_RESOURCESUSE;
  std::vector<CLS_ShopGoodsInfo> Items;  // Count is the number to use
  std::int32_t Type{};                   // EUseEffect
};

struct G2C_Item_ResourcesUse {
  static constexpr auto ProtocolId = EProtocolId::G2C_ITEM_RESOURCESUSE;
  std::vector<CLS_ShopGoodsInfo> ListItem;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Item_ResourcesBuy {
  static constexpr auto ProtocolId = EProtocolId::C2G_ITEM_RESOURCESBUY;
  std::int32_t ID{};  // row of ConfigShopSpeedUp
  std::int32_t Amount{};
  std::int32_t Type{};  // EUseEffect
};

struct G2C_Item_ResourcesBuy {
  static constexpr auto ProtocolId = EProtocolId::G2C_ITEM_RESOURCESBUY;
  std::vector<CLS_ShopGoodsInfo> ListItem;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Item_CombatUse {
  static constexpr auto ProtocolId = EProtocolId::C2G_ITEM_COMBATUSE;
  std::int32_t Id{};
  std::int32_t Count{};
  std::int32_t CombatType{};  // row of the buff table
};

struct G2C_Item_CombatUse {
  static constexpr auto ProtocolId = EProtocolId::G2C_ITEM_COMBATUSE;
  std::int32_t Id{};
  std::int32_t Count{};
  std::int32_t CombatType{};
  std::vector<CLS_ItemInfo> ListItem;
};
