/*
 * Instantiates the dictionary template for the tables of world.h, here where read_table.h is
 * included as well.
 */
#include "data/tables/world.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigMapResource>;
template class DataConfigDictionary<ConfigMapEnemyData>;
template class DataConfigDictionary<ConfigArmyMap>;
template class DataConfigDictionary<ConfigTreasureHuntLevel>;
template class DataConfigDictionary<ConfigTreasureHuntAward>;
template class DataConfigDictionary<ConfigTreasureHuntRank>;
