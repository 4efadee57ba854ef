#include "data/tables/buildings.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigBuilding>;
template class DataConfigDictionary<ConfigBuildingPlayer>;
