/*
 * Compiles table access for buildings, sciences and speed-ups, so that other sources don't need
 * the Lua reader.
 */
#include "data/tables/buildings.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigBuilding>;
template class DataConfigDictionary<ConfigBuildingPlayer>;
template class DataConfigDictionary<ConfigBuildingCity>;
template class DataConfigDictionary<ConfigBuildingView>;
// Searches compare a row's first field, which is ScienceId here, so this field must stay first.
template class DataConfigDictionary<ConfigScience>;
template class DataConfigDictionary<ConfigTimeCost>;
template class DataConfigDictionary<ConfigShopSpeedUp>;
template class DataConfigDictionary<ConfigShopSpeedUpRange>;
template class DataConfigDictionary<ConfigGuard>;
template class DataConfigDictionary<ConfigWallTrap>;
template class DataConfigDictionary<ConfigCityBuff>;
