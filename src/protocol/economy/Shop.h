#pragma once
// The shop. Also contains messages for buying gold with ingots, and for raising the maximum number of generals.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct CLS_ShopPageInfo {
  std::int32_t Id{};
  OrderedMap<std::int32_t, CLS_ShopGoodsInfo> DictGoods;
  std::int32_t Cooldown{};  // seconds until the server resets the purchase limits on this page
};

struct C2G_Shop_List : EmptyMessage<3000> {};

struct G2C_Shop_List {
  static constexpr EProtocolId ProtocolId{3001};
  OrderedMap<std::int32_t, CLS_ShopPageInfo> DictPage;
  std::int32_t RefreshTotal{};
  std::int32_t RefreshCost{};  // price in ingots for resetting the purchase limits
};

struct C2G_Shop_Buy {
  static constexpr EProtocolId ProtocolId{3002};
  std::int32_t Id{};
  std::int32_t Amount{};
};

struct G2C_Shop_Buy {
  static constexpr EProtocolId ProtocolId{3003};
  OrderedMap<std::int32_t, CLS_ShopPageInfo> DictPage;
};

struct C2G_Shop_QuickBuy {
  static constexpr EProtocolId ProtocolId{3004};
  std::int32_t Id{};
  std::int32_t Amount{};
};

struct G2C_Shop_QuickBuy {
  static constexpr EProtocolId ProtocolId{3005};
  std::int32_t Id{};
};

struct C2G_Refresh_Diamond_Store : EmptyMessage<3006> {};

struct G2C_Refresh_Diamond_Store {
  static constexpr EProtocolId ProtocolId{3007};
  std::int32_t RefreshTotal{};
  std::int32_t RefreshCost{};
  OrderedMap<std::int32_t, CLS_ShopPageInfo> DictPage;
};

struct C2G_Shop_BuyWarriorBag {
  static constexpr EProtocolId ProtocolId{3008};
  std::int32_t Id{};  // the purchase (ConfigWarriorBag::id), which raises the maximum number of generals
};

struct G2C_Shop_BuyWarriorBag {
  static constexpr EProtocolId ProtocolId{3009};
  std::int32_t Id{};
};

struct C2G_Buy_Gold {
  static constexpr EProtocolId ProtocolId{3010};
  std::int32_t times{};
};

struct G2C_Buy_Gold {
  static constexpr EProtocolId ProtocolId{3011};
  std::int32_t addGold{};
  std::int32_t useGem{};
};
