#pragma once
// Helpers for positions on the exile maps (where players attack each other's bases) and for the progress of marches.
#include <glm/vec3.hpp>

#include "protocol/world/Exile.h"

struct ConfigArmyMap;

// Identifies an exile map: its region of the world map (ConfigState), and its number in this region.
struct ExileMap {
  static constexpr int slots = slotsPerExileMap;
  std::int32_t StateId, MapIndex;

  ExileMap(std::int32_t state, std::int32_t number) : StateId(state), MapIndex(number) {}
  ExileMap(const CLS_ExileIndex& base) : ExileMap(base.StateId, base.StateIndex / slots) {}
  ExileMap(const CLS_ThuntPos& treasure) : ExileMap(treasure.StateId, treasure.MapIndex) {}
  ExileMap(const G2C_Exile_MapInfo& map) : ExileMap(map.StateId, map.MapIndex) {}
  bool operator==(const ExileMap&) const = default;
};

// Phases of a march to another map: unknown, marching to the exit gate, out of sight, marching from the entry gate to the target,
// arrived. In a march within one map, 起点地图等待 means that the army has arrived.
enum class EMarchLineType { 未知, 起点地图行军, 起点地图等待, 终点地图行军, 终点地图等待 };

namespace ExileArmyTool {

inline CLS_Vector2 ToCLS_Vector2(glm::vec3 vec) { return {vec.x, vec.z}; }
inline glm::vec3 ToVector3(CLS_Vector2 vec) { return {vec.X, 0, vec.Y}; }

inline int MapNum(const CLS_ExileIndex& index) { return ExileMap(index).MapIndex; }
inline int MapIdex(const CLS_ExileIndex& index) { return index.StateIndex % ExileMap::slots; }  // slot of the base on its map
inline int GetCityStateIndex(ExileMap map, int slot) { return map.MapIndex * ExileMap::slots + slot; }

inline bool IsInSameMap(ExileMap one, ExileMap other) { return one == other; }
inline bool IsSamePos(const CLS_ThuntPos& one, const CLS_ThuntPos& other) {
  return IsInSameMap(one, other) && one.PosIndex == other.PosIndex;
}

const ConfigArmyMap* GetCfg(ExileMap map);  // table row; null for an unknown map
std::string mapName(ExileMap map);          // translated name of the map

// Return the current phase of a march, by the server's clock.
EMarchLineType GetCurMarchLineType(const CLS_ExileInfoArmyAtt& army);
EMarchLineType GetCurMarchLineType(const CLS_ExileInfoArmyInva& army);
EMarchLineType GetCurMarchLineType(const CLS_ExileInfoArmySupport& army);

}  // namespace ExileArmyTool
