#pragma once
// Objects on the world map and on the exile maps. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A resource point: a place on the world map that an army can occupy to collect resources.
struct ConfigMapResource {
  std::int32_t Id{};
  std::string Name, Name2;
  std::string Icon;
  std::int32_t Type{}, Level{};
  std::int32_t Time{};
  std::int32_t ResourceValue{};
  std::int32_t StageId{};
};

// A group of bandits on the world map.
struct ConfigMapEnemyData {
  std::int32_t Id{};
  std::string Name, Name2, Desc, Icon;
  std::string MapResource;
  std::int32_t AffairsLevel{}, Quality{}, Choice{};
  std::int32_t Battleforce{}, StageId{};
  std::int32_t LeastTime{}, MaxTime{};
  std::string NecessaryAward, AwardShow;
};

// An exile map, where players attack each other's bases.
struct ConfigArmyMap {
  std::int32_t Id{};
  std::string Name;
  std::int32_t State{}, Num{};
  std::string CityArea, AroundArea;
};

// A level of treasures on the exile maps.
struct ConfigTreasureHuntLevel {
  std::int32_t TreasureHuntLevel{};
  std::int32_t Quality{};
  std::string Name, Resource;
  std::int32_t Battleforce{}, DefenderNum{};
  std::int32_t StageId{};
  std::string StageIcon;
};

// Awards for conquering a treasure on an exile map.
struct ConfigTreasureHuntAward {
  std::int32_t Id{};
  std::int32_t TreasureHuntLevel{};
  std::int32_t LevelMin{};
  std::string AwardShow;
};

// Daily awards for players, by the time that their armies have held treasures.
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
