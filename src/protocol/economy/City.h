#pragma once
// Messages about cities on the world map: their buildings, treasuries, bonuses and shops.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/MapRecords.h"
#include "protocol/message.h"

struct CLS_BuildingItemNeedInfo {
  std::int32_t ItemId{};
  std::int32_t Built{};  // number of items that players have donated so far
  std::int32_t Need{};   // number of items needed in total
  std::int32_t Value{};
};

struct CLS_CityBuildingInfo {
  std::int32_t Pos{};
  std::int32_t BuildingType{};
  std::int32_t Level{};
  OrderedMap<std::int32_t, CLS_BuildingItemNeedInfo> DictNeedInfo;  // items needed for the next level
};

struct CLS_CityInfoBase {
  std::int32_t Uid{};
  std::int64_t LeaderPuid{};  // player id of the governor
  std::string LeaderName;
  std::int64_t Prosperity{};
  std::int32_t Revenue{};
};

struct C2G_City_CityInfo {
  static constexpr EProtocolId ProtocolId{5100};
  std::int32_t Uid{};
};

struct G2C_City_CityInfo {
  static constexpr EProtocolId ProtocolId{5101};
  CLS_CityInfoBase CityInfo;
};

struct C2G_City_ListCity : EmptyMessage<5102> {};

struct G2C_City_ListCity {
  static constexpr EProtocolId ProtocolId{5103};
  std::int32_t CapitalCity{};
  OrderedMap<std::int32_t, CLS_CityInfoBase> DictCity;
};

struct C2G_City_DepotInfo {
  static constexpr EProtocolId ProtocolId{5104};
  std::int32_t CityUid{};
};

struct G2C_City_DepotInfo {
  static constexpr EProtocolId ProtocolId{5105};
  std::int64_t Prosperity{};
  std::int32_t RevenueDay{};
  std::int32_t RevenueAll{};
};

struct C2G_City_BuffInfo : EmptyMessage<5106> {};

struct G2C_City_BuffInfo {
  static constexpr EProtocolId ProtocolId{5107};
  OrderedMap<std::int32_t, CLS_StrategyCityInfo> DictCity;
};

struct C2G_CityBuilding_List {
  static constexpr EProtocolId ProtocolId{5200};
  std::int32_t Uid{};
};

struct G2C_CityBuilding_List {
  static constexpr EProtocolId ProtocolId{5201};
  OrderedMap<std::int32_t, CLS_CityBuildingInfo> DictBuilding;  // keyed by the building's id (ConfigBuildingCity::Id)
};

struct C2G_CityBuilding_Build {
  static constexpr EProtocolId ProtocolId{5202};
  std::int32_t Uid{};
  std::int32_t Pos{};
  OrderedMap<std::int32_t, std::int32_t> DictBuildUse;  // number of donated items, keyed by item id
};

struct G2C_CityBuilding_Build {
  static constexpr EProtocolId ProtocolId{5203};
  CLS_CityBuildingInfo BuildingInfo;
};

struct C2G_City_ShopInfo {
  static constexpr EProtocolId ProtocolId{5500};
  std::int32_t CityUid{};
};

struct G2C_City_ShopInfo {
  static constexpr EProtocolId ProtocolId{5501};
  std::int32_t CityUid{};
  std::vector<CLS_ShopGoodsInfo> GoodsInfo;
  OrderedMap<std::int32_t, std::int32_t> SpecialtyGoodsInfo;  // item ids of the city's special goods, keyed by ConfigCityShop::Id
  std::int32_t Contribution{};                                // the player's contribution points
};

struct C2G_City_ShopBuy {
  static constexpr EProtocolId ProtocolId{5502};
  std::int32_t CityUid{};
  std::int32_t Config{};  // the goods to buy (ConfigCityShop::Id)
  std::int32_t Amount{};
};

// Has the same fields as G2C_City_ShopInfo, but in another order.
struct G2C_City_ShopBuy {
  static constexpr EProtocolId ProtocolId{5503};
  std::vector<CLS_ShopGoodsInfo> GoodsInfo;
  std::int32_t Contribution{};
  std::int32_t CityUid{};
  OrderedMap<std::int32_t, std::int32_t> SpecialtyGoodsInfo;
};
