#pragma once
// What lies in bags.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// Texts are keys, pictures are sprites, unless a column says otherwise.
struct ConfigItem {
  std::int32_t Id{};
  std::string Name, Desc, Desc2;
  std::string Icon, Icon2;  // the second marks a fragment
  std::int32_t Level{};     // of the lord, to use it
  std::int32_t Quality{};   // 1 white to 6 red
  std::string ItemType;
  std::int32_t GoodsType{};  // EGoodsType
  std::int32_t GoodsType2{};
  std::int32_t BagLabel{};  // tab of the bag: 3 materials, 4 general souls, else items
  std::int32_t CanUse{};    // 1 yes, 2 one at a time
  std::int32_t CanUseBatch{};
  std::int32_t NeedRedPoint{};
  std::int32_t UseEffect{};      // EUseEffect
  std::int32_t UseEffectArgs{};  // what one gives: an amount, milliseconds, a skill
  std::string EffectTime;        // a navigation link, or "0"
  std::int32_t UseRoad{};
  std::int32_t CompoundNumber{};  // as many fragments make a whole
  std::string MaterialCompound;
  std::int32_t bindingId{};  // the same item, bound
  std::int32_t CanTrade{};
  std::int32_t SellPrice{};  // negative: can't be sold
  std::int32_t SellMaxPile{};
  std::int32_t MinTradePrice{}, MaxTradePrice{};
  std::string Link;              // where it is found: stations, and
  std::string SysLink;           // systems, each joined by "|", or "0"
  std::int32_t IsBoxRoulette{};  // a chest that opens on a wheel
  std::string BoxRoulette;       // its prizes, as awards
  std::int32_t KeyCost{};        // the item that opens it
};

// Rolled values are "low|high".
struct ConfigEquip {
  std::int32_t Id{};
  std::string Name, Desc;
  std::string Icon;
  std::int32_t EquipType{};  // EEquipType
  std::int32_t Level{};
  std::int32_t Quality{};
  std::int32_t WarriorJobLimit{};  // the one arm that may wear it, or 0
  std::int32_t WarriorIdLimit{};   // the one general, or 0
  std::int32_t IntensifyMax{};
  std::string Atk, Def, Inte, Break, Army;
  std::string TemplateDesc1, TemplateDesc2;
  std::int32_t CanTrade{};
  std::int32_t GoldPrice{};
  std::int32_t GoodsType{};  // EGoodsType
  std::int32_t GoodsType2{};
  std::int32_t MinTradePrice{};
};

// The item that stands for silver, stamina, points and the like.
struct ResourceItemConfig {
  std::int32_t Id{};  // EAwardType
  std::int32_t ItemId{};
  std::string Resource;  // sprite
};

// A piece after one step of enhancement.
struct ConfigEquipIntensify {
  std::int32_t Id{};
  std::int32_t EquipId{}, IntensityId{};  // piece and step
  std::string RateTips;                   // chance of the step, in 1/10000
  double Atk{}, Def{}, Inte{};
  std::int32_t Army{};
  std::int32_t PriceIntensify{};  // what it is worth
};

struct ConfigEquipSuffix {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Quality{};
};

// What the workshop makes.
struct ConfigSmith {
  std::int32_t Id{};
  std::int32_t Type{};  // 1, 2, 4, 5: equipment, else an item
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
