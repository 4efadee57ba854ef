#pragma once
// The shop, more room for generals, and gold for ingots.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct CLS_ShopPageInfo {
  std::int32_t Id{};
  OrderedMap<std::int32_t, CLS_ShopGoodsInfo> DictGoods;
  std::int32_t Cooldown{};  // seconds until the offers change
};

struct C2G_Shop_List {
  static constexpr auto ProtocolId = EProtocolId::C2G_SHOP_LIST;
};

struct G2C_Shop_List {
  static constexpr auto ProtocolId = EProtocolId::G2C_SHOP_LIST;
  OrderedMap<std::int32_t, CLS_ShopPageInfo> DictPage;
  std::int32_t RefreshTotal{};
  std::int32_t RefreshCost{};  // of the next refresh
};

struct C2G_Shop_Buy {
  static constexpr auto ProtocolId = EProtocolId::C2G_SHOP_BUY;
  std::int32_t Id{};
  std::int32_t Amount{};
};

struct G2C_Shop_Buy {
  static constexpr auto ProtocolId = EProtocolId::G2C_SHOP_BUY;
  OrderedMap<std::int32_t, CLS_ShopPageInfo> DictPage;
};

struct C2G_Shop_QuickBuy {
  static constexpr auto ProtocolId = EProtocolId::C2G_SHOP_QUICKBUY;
  std::int32_t Id{};
  std::int32_t Amount{};
};

struct G2C_Shop_QuickBuy {
  static constexpr auto ProtocolId = EProtocolId::G2C_SHOP_QUICKBUY;
  std::int32_t Id{};
};

struct C2G_Refresh_Diamond_Store {
  static constexpr auto ProtocolId = EProtocolId::C2G_REFRESH_DIAMOND_STORE;
};

struct G2C_Refresh_Diamond_Store {
  static constexpr auto ProtocolId = EProtocolId::G2C_REFRESH_DIAMOND_STORE;
  std::int32_t RefreshTotal{};
  std::int32_t RefreshCost{};
  OrderedMap<std::int32_t, CLS_ShopPageInfo> DictPage;
};

struct C2G_Shop_BuyWarriorBag {
  static constexpr auto ProtocolId = EProtocolId::C2G_SHOP_BUYWARRIORBAG;
  std::int32_t Id{};  // row of ConfigWarriorBag
};

struct G2C_Shop_BuyWarriorBag {
  static constexpr auto ProtocolId = EProtocolId::G2C_SHOP_BUYWARRIORBAG;
  std::int32_t Id{};
};

struct C2G_Buy_Gold {
  static constexpr auto ProtocolId = EProtocolId::C2G_BUY_GOLD;
  std::int32_t times{};
};

struct G2C_Buy_Gold {
  static constexpr auto ProtocolId = EProtocolId::G2C_BUY_GOLD;
  std::int32_t addGold{};
  std::int32_t useGem{};
};
