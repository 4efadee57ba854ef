#pragma once
// Items and equipment. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// An item.
struct ConfigItem {
  std::int32_t Id{};
  std::string Name, Desc, Desc2;
  std::string Icon, Icon2;
  std::int32_t Level{};
  std::int32_t Quality{};
  std::string ItemType;
  std::int32_t GoodsType{};
  std::int32_t GoodsType2{};
  std::int32_t BagLabel{};
  std::int32_t CanUse{};
  std::int32_t CanUseBatch{};
  std::int32_t NeedRedPoint{};
  std::int32_t UseEffect{};
  std::int32_t UseEffectArgs{};
  std::string EffectTime = "0";
  std::int32_t UseRoad{};
  std::int32_t CompoundNumber{};
  std::string MaterialCompound;
  std::int32_t bindingId{};
  std::int32_t CanTrade{};
  std::int32_t SellPrice{};
  std::int32_t SellMaxPile{};
  std::int32_t MinTradePrice{}, MaxTradePrice{};
  std::string Link = "0";
  std::string SysLink = "0";
  std::int32_t IsBoxRoulette{};
  std::string BoxRoulette;
  std::int32_t KeyCost{};
};

// A piece of equipment for generals.
struct ConfigEquip {
  std::int32_t Id{};
  std::string Name, Desc;
  std::string Icon;
  std::int32_t EquipType{};
  std::int32_t Level{};
  std::int32_t Quality{};
  std::int32_t WarriorJobLimit{};
  std::int32_t WarriorIdLimit{};
  std::int32_t IntensifyMax{};
  std::string Atk, Def, Inte, Break, Army;
  std::string TemplateDesc1 = "0", TemplateDesc2 = "0";
  std::int32_t CanTrade{};
  std::int32_t GoldPrice{};
  std::int32_t GoodsType{};
  std::int32_t GoodsType2{};
  std::int32_t MinTradePrice{};
};

// The item that represents silver, stamina, points or a similar award, for example in lists of awards.
struct ResourceItemConfig {
  std::int32_t Id{};
  std::int32_t ItemId{};
  std::string Resource;
};

// An enhancement level of a piece of equipment.
struct ConfigEquipIntensify {
  std::int32_t Id{};
  std::int32_t EquipId{}, IntensityId{};
  std::string RateTips = "0";
  double Atk{}, Def{}, Inte{};
  std::int32_t Army{};
  std::int32_t PriceIntensify{};
};

// An affix: a random bonus of a piece of equipment.
struct ConfigEquipSuffix {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Quality{};
};

// A product of the workshop.
struct ConfigSmith {
  std::int32_t Id{};
  std::int32_t Type{};
  std::int32_t EquipType{};
  std::int32_t BuildingLevel{};
  std::int32_t Oder{};
  std::string Templet;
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
