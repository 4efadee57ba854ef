#pragma once
// Buildings of the fief and of clans' cities, sciences, and prices for finishing work at once. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A building at one level.
struct ConfigBuilding {
  std::int32_t Id{};
  std::int32_t SystemType{};
  std::int32_t BuildingType{};
  std::int32_t Level{}, Maxlevel{};
  std::int32_t CanUp{};
  std::int32_t RoleLevel{};
  std::string Name, Desc;
  std::string Icon;
  std::string Interface = "0";
  std::int32_t CostTime{};
  std::int32_t CostGold{}, CostFood{}, CostWood{}, CostIron{};
  std::int32_t Yield{};
  std::int32_t Capacity{};
  std::int32_t Recruit{};
  std::int32_t CapacityFood{}, CapacityWood{}, CapacityIron{}, CapacitySafe{};
  std::int32_t SmithMakeLv{};
  std::int32_t ResearchSpd{};
  std::int32_t DefendArmy{};
  std::int32_t SpyLevel{};
  std::string SpyCost;
  std::int32_t WallHp{}, WallDefence{}, TowerDamage{};
  std::int32_t StageId{};
  std::int32_t GuardNum{}, GuardReviveTime{};
  std::int32_t Prosperity{}, ProsperityRate{};
  std::int32_t CityBox{}, CityShopNum{};
  std::int32_t KeepRate{};
  std::string WallItemCost = "0";
  std::int32_t WallTrap1Max{}, WallTrap2Max{}, WallTrap3Max{};
};

// A building site in the fief.
struct ConfigBuildingPlayer {
  std::int32_t Id{};
  std::int32_t BuildingType{};
  std::int32_t LevelDefault{};
  std::int32_t OpenLevel{};
  std::string Model;
  std::string Resource;
  std::int32_t showZoder{};
  std::int32_t TipsType{};
};

// A building site in a clan's city.
struct ConfigBuildingCity {
  std::int32_t Id{};
  std::int32_t BuildingType{};
  std::int32_t LevelDefault{};
  std::string Model;
};

// Each row says which values the page of a building shows.
struct ConfigBuildingView {
  std::int32_t Id{};
  std::string Data = "0";
  std::string Name;
};

// A science of the academy at one level.
struct ConfigScience {
  std::int32_t ScienceId{}, NextId{};
  std::int32_t Type{};
  std::int32_t ScienceType{};
  std::int32_t LocationX{}, LocationY{};
  std::string Name, Desc, Icon;
  std::int32_t IsPer{};
  std::string ViewValue = "0";
  std::int32_t WarriorJobType{};
  double EffectValue{};
  std::int32_t Level{}, Maxlevel{}, CanUp{};
  std::int32_t ConditionBuild{}, ConditionBuild1{}, ConditionBuild2{}, ConditionBuild3{};
  std::string ConditionScience = "0", ConditionScienceView = "0";
  std::string Expend;
  std::int32_t LearnTime{};
};

// A price range for finishing a job at once, such as an upgrade.
struct ConfigTimeCost {
  std::int32_t Id{};
  double Price{}, QuickCount{};
  double GoldPrice{}, GoldQuickCount{};
};

// An item that players buy where they need it: an item that shortens a job or a march, or a pack of resources.
struct ConfigShopSpeedUp {
  std::int32_t Id{};
  std::int32_t Type{};
  std::string Desc;
  std::int32_t ItemId{};
  std::int32_t DayBuyLimit{};
  std::int32_t Price{};
};

// Each row says by how many seconds an item shortens a job.
struct ConfigShopSpeedUpRange {
  std::int32_t Id{};
  std::int32_t Time{};
  std::string ItemId;
};

// One of the five camps of a city.
struct ConfigGuard {
  std::int32_t Id{};
  std::string Name, WallName, ShortWallName;
};

// A kind of trap at the wall of a city.
struct ConfigWallTrap {
  std::int32_t Id{};
  std::string Name, Desc, Icon;
  std::string Material;
};

// A bonus that a city gives to the members of its clan.
struct ConfigCityBuff {
  std::int32_t Id{};
  std::int32_t Level{};
  std::string Name, Desc, Icon;
  std::int32_t OutBuffEffectNum{};
  std::string OutBuff;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigBuilding> mConfigBuildingData;
inline constinit const DataConfigDictionary<ConfigBuildingPlayer> mConfigBuildingPlayerData;
inline constinit const DataConfigDictionary<ConfigBuildingCity> mConfigBuildingCityData;
inline constinit const DataConfigDictionary<ConfigBuildingView> mConfigBuildingViewData;
inline constinit const DataConfigDictionary<ConfigScience> mConfigScienceData;
inline constinit const DataConfigDictionary<ConfigTimeCost> mConfigTimeCostData;
inline constinit const DataConfigDictionary<ConfigShopSpeedUp> mConfigShopSpeedUpData;
inline constinit const DataConfigDictionary<ConfigShopSpeedUpRange> mConfigShopSpeedUpRangeData;
inline constinit const DataConfigDictionary<ConfigGuard> mConfigGuardData;
inline constinit const DataConfigDictionary<ConfigWallTrap> mConfigWallTrapData;
inline constinit const DataConfigDictionary<ConfigCityBuff> mConfigCityBuffData;

}  // namespace ConfigUtil
