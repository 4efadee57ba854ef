#pragma once
// Auctions, shops, and the pools from which players draw generals.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A category of goods in auctions. Fields with several values separate them by "|".
struct ConfigAuction {
  std::int32_t Id{};
  std::string TypeName;         // text key
  std::string Type, TypeName2;  // ids of the subcategories ("0" ends the list); text keys of the subcategories
  std::string Quality;          // qualities that the player can filter by
  std::int32_t GoodsType{};     // category, such as weapons or chests (EGoodsType)
  std::int32_t GoodsId{};
};

struct ConfigShopPage {
  std::int32_t Id{};
  std::string Name;
  std::int32_t ShopResetMode{};
};

struct ConfigShopGoods {
  std::int32_t Id{};
  std::int32_t Type{}, ConfigId{}, Count{};  // the goods: EAwardType, id and count
  std::int32_t MoneyType{}, Price{};
  std::int32_t Discount{};  // the player pays this percentage of Price
  std::int32_t Display{};
  std::int32_t ShopTitle{}, Location{}, BuyLimit{}, ShopResetMode{};
  std::string LevelSection;
};

// Goods that are sold on other screens than the shop.
struct ConfigShopQuick {
  std::int32_t Id{};
  std::int32_t Price{};
};

// Goods that players buy with the currency won in battles against matchless generals.
struct ConfigShopUnmatched {
  std::int32_t Id{};
  std::int32_t ShopTitle{}, SubTitle{}, Location{};
  std::string Goods;
  std::int32_t Level{};
  std::int32_t MoneyType{}, Price{};
  std::int32_t BuyLimit{};  // -1: unlimited
  std::int32_t ShopResetMode{};
};

// Goods in the treasure pavilion, a shop in a clan's city.
struct ConfigCityShop {
  std::int32_t Id{};
  std::int32_t ConfigId{};   // id of an item
  std::int32_t Location{};   // position in the shop; from 8 on, the server chooses the item
  std::int32_t OpenLevel{};  // required level of the pavilion
  std::int32_t MoneyType{}, Price{};
};

// A pool of generals. The player can buy random generals from the pool.
struct ConfigDraw {
  std::int32_t Id{};
  std::string NameImage, Image, BigImage, DescImage;
  std::int32_t Oder{};
  std::int32_t DrawType{};  // 1: the pool is always open
  std::int32_t Season{};
  std::int32_t IsShowTime{};
  std::string TimeOpen, TimeEnd;           // time since the start of the season; "28" means 28 days
  std::int32_t SrTotalNum{};               // a mythical general (the highest quality) is guaranteed within this many draws
  std::string SugarOneCost, SugarTenCost;  // EAwardType of the currency, 0 and the price, such as "2|0|280"
  std::string ItemOneCost, ItemTenCost;    // EAwardType, ConfigItem::Id and count, such as "21|63000101|1"
  std::string ButtonName1, ButtonName2;
  std::int32_t SugarTenReward{};
  std::string PoolView;  // the generals in the pool, such as "22_3102|22_3001": EAwardType, then ConfigWarrior::Id
  std::string PoolNotice;
};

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
