#pragma once
// Items and equipment. Names and descriptions are text keys. Icons are names of sprites.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigItem {
  std::int32_t Id{};
  std::string Name, Desc, Desc2;
  std::string Icon, Icon2;  // Icon2: small mark on the icons of chests and of souls (items to exchange for a general)
  std::int32_t Level{};     // required level of the lord
  std::int32_t Quality{};   // 1 white to 6 red
  std::string ItemType;
  std::int32_t GoodsType{};  // category, such as weapons or chests (EGoodsType)
  std::int32_t GoodsType2{};
  std::int32_t BagLabel{};  // tab of the bag: 3 materials, 4 souls (items to exchange for a general), other numbers: items
  std::int32_t CanUse{};    // 1: the player can use the item; 2: he can exchange such items for a general
  std::int32_t CanUseBatch{};
  std::int32_t NeedRedPoint{};
  std::int32_t UseEffect{};      // effect when the player uses the item (EUseEffect)
  std::int32_t UseEffectArgs{};  // such as an amount, milliseconds or an id; the meaning depends on UseEffect
  std::string EffectTime;        // navigation link that is followed when the player uses the item, or "0"
  std::int32_t UseRoad{};
  std::int32_t CompoundNumber{};  // if CanUse is 2: how many of these items the player must exchange for the general
  std::string MaterialCompound;
  std::int32_t bindingId{};  // id of the version of this item that can't be traded
  std::int32_t CanTrade{};
  std::int32_t SellPrice{};  // negative: can't be sold
  std::int32_t SellMaxPile{};
  std::int32_t MinTradePrice{}, MaxTradePrice{};
  std::string Link;              // battles of the story (ConfigStation::Id) in which the item can be won, joined by "|"
  std::string SysLink;           // navigation links to features where the item can be obtained, joined by "|"; "0": none
  std::int32_t IsBoxRoulette{};  // 1: a chest that opens with a wheel of prizes
  std::string BoxRoulette;       // prizes of the wheel, such as "21_1001_5": EAwardType, id and count
  std::int32_t KeyCost{};        // id of the item that opens the chest
};

// A piece of equipment. Each attribute is a random value between two limits, written as "low|high".
struct ConfigEquip {
  std::int32_t Id{};
  std::string Name, Desc;
  std::string Icon;
  std::int32_t EquipType{};  // kind of equipment, such as a weapon (EEquipType)
  std::int32_t Level{};
  std::int32_t Quality{};
  std::int32_t WarriorJobLimit{};  // only generals of this troop type can wear the equipment; 0: all
  std::int32_t WarriorIdLimit{};   // id of the only general who can wear the equipment; 0: all generals can
  std::int32_t IntensifyMax{};
  std::string Atk, Def, Inte, Break, Army;
  std::string TemplateDesc1, TemplateDesc2;
  std::int32_t CanTrade{};
  std::int32_t GoldPrice{};
  std::int32_t GoodsType{};  // category, such as weapons or chests (EGoodsType)
  std::int32_t GoodsType2{};
  std::int32_t MinTradePrice{};
};

// The items that represent silver, stamina, points and similar awards.
struct ResourceItemConfig {
  std::int32_t Id{};  // kind of award, such as silver (EAwardType)
  std::int32_t ItemId{};
  std::string Resource;  // sprite of the award's icon
};

// Additional attributes of a piece of equipment at one enhancement level.
struct ConfigEquipIntensify {
  std::int32_t Id{};
  std::int32_t EquipId{}, IntensityId{};  // ConfigEquip::Id, enhancement level
  std::string RateTips;                   // chance of success, in 1/10000
  double Atk{}, Def{}, Inte{};
  std::int32_t Army{};
  std::int32_t PriceIntensify{};  // usual price of the equipment in auctions
};

struct ConfigEquipSuffix {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Quality{};
};

// Products of the workshop.
struct ConfigSmith {
  std::int32_t Id{};
  std::int32_t Type{};  // 1, 2, 4, 5: equipment; otherwise an item
  std::int32_t EquipType{};
  std::int32_t BuildingLevel{};
  std::int32_t Oder{};
  std::string Templet;  // the product's id
  std::string material, output, ActivityOutput;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigItem> mConfigItemData;
inline constinit const DataConfigDictionary<ConfigEquip> mConfigEquipData;
inline constinit const DataConfigDictionary<ResourceItemConfig> mResourceItemConfigData;
inline constinit const DataConfigDictionary<ConfigEquipIntensify> mConfigEquipIntensifyData;
inline constinit const DataConfigDictionary<ConfigEquipSuffix> mConfigEquipSuffixData;
inline constinit const DataConfigDictionary<ConfigSmith> mConfigSmithData;

}  // namespace ConfigUtil
