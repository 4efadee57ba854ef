#pragma once
// Buildings of the fief and of clans' cities, sciences, and prices for finishing work at once.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A building at one level. The id consists of 21 (fief) or 22 (clan's city), the type, and the level with two digits: 21120203
// is a farm of level 3.
struct ConfigBuilding {
  std::int32_t Id{};
  std::int32_t SystemType{};    // where the building is: 1 fief, 2 clan's city (BuildSystemType)
  std::int32_t BuildingType{};  // kind of building, such as a farm (EBuildingType)
  std::int32_t Level{}, Maxlevel{};
  std::int32_t CanUp{};      // 1: the building can be upgraded
  std::int32_t RoleLevel{};  // lord's level that is required for the building's next level
  std::string Name, Desc;    // text keys
  std::string Icon;
  std::string Interface;    // navigation link that determines the tabs of the building's page, such as "FieldBuild_depot"
  std::int32_t CostTime{};  // seconds that the upgrade to the next level takes
  std::int32_t CostGold{}, CostFood{}, CostWood{}, CostIron{};
  std::int32_t Yield{};  // resources or soldiers per hour
  // How many resources the building can store. For barracks: how many soldiers of their troop type the player can own.
  std::int32_t Capacity{};
  std::int32_t Recruit{};  // maximum number of soldiers in one recruitment
  std::int32_t CapacityFood{}, CapacityWood{}, CapacityIron{}, CapacitySafe{};
  std::int32_t SmithMakeLv{};
  std::int32_t ResearchSpd{};  // bonus to the research speed, in 1/10000
  std::int32_t DefendArmy{};
  std::int32_t SpyLevel{};
  std::string SpyCost;  // cost of sending scouts, such as "1_0_120" for 120 silver
  std::int32_t WallHp{}, WallDefence{}, TowerDamage{};
  std::int32_t StageId{};
  std::int32_t GuardNum{}, GuardReviveTime{};
  std::int32_t Prosperity{}, ProsperityRate{};
  std::int32_t CityBox{}, CityShopNum{};
  std::int32_t KeepRate{};   // share of the current revenue that the clan keeps when it loses the city, in 1/10000
  std::string WallItemCost;  // cost of repairing a city wall, in the same format as SpyCost
  std::int32_t WallTrap1Max{}, WallTrap2Max{}, WallTrap3Max{};
};

// A building site in the fief.
struct ConfigBuildingPlayer {
  std::int32_t Id{};
  std::int32_t BuildingType{};  // kind of building, such as a farm (EBuildingType)
  std::int32_t LevelDefault{};
  std::int32_t OpenLevel{};
  std::string Model;
  std::string Resource;  // sprite of the building's icon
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

struct ConfigBuildingView {
  std::int32_t Id{};  // kind of building, such as a farm (EBuildingType)
  std::string Data;
  std::string Name;  // text key
};

// A science (a subject of research) at one level. Conditions, cost and time are those for reaching the next level.
struct ConfigScience {
  std::int32_t ScienceId{}, NextId{};
  std::int32_t Type{};  // 1 military, 2 advanced military, 3 development
  std::int32_t ScienceType{};
  std::int32_t LocationX{}, LocationY{};  // position in the tree of sciences
  std::string Name, Desc, Icon;
  std::int32_t IsPer{};  // 1: ViewValue is a percentage
  std::string ViewValue;
  std::int32_t WarriorJobType{};
  double EffectValue{};
  std::int32_t Level{}, Maxlevel{}, CanUp{};
  // Required levels of the academy and of the barracks for infantry, cavalry and archers.
  std::int32_t ConditionBuild{}, ConditionBuild1{}, ConditionBuild2{}, ConditionBuild3{};
  std::string ConditionScience, ConditionScienceView;
  std::string Expend;
  std::int32_t LearnTime{};  // seconds
};

// Prices for finishing a job at once. A row applies if the remaining time is between its Id and the Id of the next row.
struct ConfigTimeCost {
  std::int32_t Id{};  // minutes
  // The price of a job is QuickCount + Price * (remaining minutes - Id), rounded up.
  double Price{}, QuickCount{};          // in ingots, or in gold if the job is recruiting
  double GoldPrice{}, GoldQuickCount{};  // in gold, for jobs other than recruiting
};

struct ConfigShopSpeedUp {
  std::int32_t Id{};
  std::int32_t Type{};
  std::string Desc;  // text key
  std::int32_t ItemId{};
  std::int32_t DayBuyLimit{};
  std::int32_t Price{};  // gold
};

struct ConfigShopSpeedUpRange {
  std::int32_t Id{};
  std::int32_t Time{};  // seconds by which one item shortens a job
  std::string ItemId;
};

// The five camps of a city: one in the inner city, and one at each of the four walls.
struct ConfigGuard {
  std::int32_t Id{};
  std::string Name, WallName, ShortWallName;  // text keys
};

// A kind of trap at the walls of a clan's city.
struct ConfigWallTrap {
  std::int32_t Id{};
  std::string Name, Desc, Icon;
  std::string Material;  // materials for one trap
};

// A bonus that a city gives to its clan, at one level of the city.
struct ConfigCityBuff {
  std::int32_t Id{};
  std::int32_t Level{};
  std::string Name, Desc, Icon;
  std::int32_t OutBuffEffectNum{};  // kind of bonus
  std::string OutBuff;  // the bonuses, such as "101_500|102_500": ConfigOutBuffChange::Id, then the increase in 1/10000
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
