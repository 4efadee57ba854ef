/*
 * Finds the table row and name of an exile map, and gets the phase of a march by converting the
 * server's army record to an ExileMarch.
 */
#include "stores/ExileArmyTool.h"

#include "data/row_index.h"
#include "data/row_name.h"
#include "data/tables/world.h"
#include "stores/ExileMarch.h"

const ConfigArmyMap* ExileArmyTool::GetCfg(ExileMap map) {
  // The index is created on the first call and then reused. Its key needs the region too, because
  // map numbers are counted within a region.
  static RowIndex maps(ConfigUtil::mConfigArmyMapData, [](const ConfigArmyMap& row) { return std::pair(row.State, row.Num); });
  return maps.find({map.StateId, map.MapIndex});
}

std::string ExileArmyTool::mapName(ExileMap map) { return nameOf(GetCfg(map)); }

EMarchLineType ExileArmyTool::GetCurMarchLineType(const CLS_ExileInfoArmyAtt& army) { return ExileMarch(army).phase(); }
EMarchLineType ExileArmyTool::GetCurMarchLineType(const CLS_ExileInfoArmyInva& army) { return ExileMarch(army).phase(); }
EMarchLineType ExileArmyTool::GetCurMarchLineType(const CLS_ExileInfoArmySupport& army) { return ExileMarch(army).phase(); }
