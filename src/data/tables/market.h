#pragma once
// The trading house, shops, and the pools from which players buy random generals. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A category of goods in the trading house.
struct ConfigAuction {
  std::int32_t Id{};
  std::string TypeName;
  std::string Type = "0", TypeName2;
  std::string Quality;
  std::int32_t GoodsType{};
  std::int32_t GoodsId{};
};

// A page of the shop.
struct ConfigShopPage {
  std::int32_t Id{};
  std::string Name;
  std::int32_t ShopResetMode{};
};

// An item in the shop.
struct ConfigShopGoods {
  std::int32_t Id{};
  std::int32_t Type{}, ConfigId{}, Count{};
  std::int32_t MoneyType{}, Price{};
  std::int32_t Discount{};
  std::int32_t Display{};
  std::int32_t ShopTitle{}, Location{}, BuyLimit{}, ShopResetMode{};
  std::string LevelSection;
};

// Something that players buy outside the shop.
struct ConfigShopQuick {
  std::int32_t Id{};
  std::int32_t Price{};
};

// An item in the shop for players who fight against matchless generals.
struct ConfigShopUnmatched {
  std::int32_t Id{};
  std::int32_t ShopTitle{}, SubTitle{}, Location{};
  std::string Goods;
  std::int32_t Level{};
  std::int32_t MoneyType{}, Price{};
  std::int32_t BuyLimit{};
  std::int32_t ShopResetMode{};
};

// An item in the treasure pavilion, a shop in a clan's city.
struct ConfigCityShop {
  std::int32_t Id{};
  std::int32_t ConfigId{};
  std::int32_t Location{};
  std::int32_t OpenLevel{};
  std::int32_t MoneyType{}, Price{};
};

// A pool from which players buy random generals in the banquet hall.
struct ConfigDraw {
  std::int32_t Id{};
  std::string NameImage, Image, BigImage, DescImage;
  std::int32_t Oder{};
  std::int32_t DrawType{};
  std::int32_t Season{};
  std::int32_t IsShowTime{};
  std::string TimeOpen = "0", TimeEnd;
  std::int32_t SrTotalNum{};
  std::string SugarOneCost, SugarTenCost;
  std::string ItemOneCost, ItemTenCost;
  std::string ButtonName1, ButtonName2;
  std::int32_t SugarTenReward{};
  std::string PoolView;
  std::string PoolNotice;
};

// A chest that the player can open when he has bought `TotalScore` random generals.
struct ConfigDrawAward {
  std::int32_t Id{};
  std::int32_t TotalScore{};
  std::string Award;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigAuction> mConfigAuctionData;
inline constinit const DataConfigDictionary<ConfigShopPage> mConfigShopPageData;
inline constinit const DataConfigDictionary<ConfigShopGoods> mConfigShopGoodsData;
inline constinit const DataConfigDictionary<ConfigShopQuick> mConfigShopQuickData;
inline constinit const DataConfigDictionary<ConfigShopUnmatched> mConfigShopUnmatchedData;
inline constinit const DataConfigDictionary<ConfigCityShop> mConfigCityShopData;
inline constinit const DataConfigDictionary<ConfigDraw> mConfigDrawData;
inline constinit const DataConfigDictionary<ConfigDrawAward> mConfigDrawAwardData;

}  // namespace ConfigUtil
