#pragma once
// Objects on the world map and on the exile maps.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A resource point on the world map. An army that stays there collects ResourceValue units in 30 minutes.
struct ConfigMapResource {
  std::int32_t Id{};
  std::string Name, Name2;  // Name2: name that is shown with the resource point's icon
  std::string Icon;
  std::int32_t Type{}, Level{};
  std::int32_t Time{};  // minutes that an army can stay
  std::int32_t ResourceValue{};
  std::int32_t StageId{};
};

// Bandits on the world map.
struct ConfigMapEnemyData {
  std::int32_t Id{};
  std::string Name, Name2, Desc, Icon;
  std::string MapResource;  // name of the model that represents the bandits on the map
  std::int32_t AffairsLevel{}, Quality{}, Choice{};
  std::int32_t Battleforce{}, StageId{};
  std::int32_t LeastTime{}, MaxTime{};  // seconds that a fight lasts: LeastTime for a victory, MaxTime for a defeat
  std::string NecessaryAward, AwardShow;
};

// An exile map, where players attack each other's bases.
struct ConfigArmyMap {
  std::int32_t Id{};
  std::string Name;
  std::int32_t State{}, Num{};       // region of the world map (ConfigState::Id), and number of this exile map in the region
  std::string CityArea, AroundArea;  // terrain types (1 to 9) of the map's nine tiles and of the map's border
};

struct ConfigTreasureHuntLevel {
  std::int32_t TreasureHuntLevel{};
  std::int32_t Quality{};
  std::string Name, Resource;
  std::int32_t Battleforce{}, DefenderNum{};
  std::int32_t StageId{};
  std::string StageIcon;
};

struct ConfigTreasureHuntAward {
  std::int32_t Id{};
  std::int32_t TreasureHuntLevel{};
  std::int32_t LevelMin{};  // minimum level of the lord
  std::string AwardShow;
};

struct ConfigTreasureHuntRank {
  std::int32_t Id{};
  std::int32_t RankMin{}, RankMax{};
  std::string Award;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigMapResource> mConfigMapResourceData;
inline constinit const DataConfigDictionary<ConfigMapEnemyData> mConfigMapEnemyDataData;
inline constinit const DataConfigDictionary<ConfigArmyMap> mConfigArmyMapData;
inline constinit const DataConfigDictionary<ConfigTreasureHuntLevel> mConfigTreasureHuntLevelData;
inline constinit const DataConfigDictionary<ConfigTreasureHuntAward> mConfigTreasureHuntAwardData;
inline constinit const DataConfigDictionary<ConfigTreasureHuntRank> mConfigTreasureHuntRankData;

}  // namespace ConfigUtil
