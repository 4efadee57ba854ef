/*
 * Instantiates the table dictionary for items, equipment with its enhancement levels and affixes,
 * workshop products, and the items that represent resources.
 */
#include "data/tables/items.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigItem>;
template class DataConfigDictionary<ConfigEquip>;
template class DataConfigDictionary<ResourceItemConfig>;
template class DataConfigDictionary<ConfigEquipIntensify>;
template class DataConfigDictionary<ConfigEquipSuffix>;
template class DataConfigDictionary<ConfigSmith>;
