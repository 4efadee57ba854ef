/*
 * Instantiates the table dictionary for countries, states and cities of the world map.
 */
#include "data/tables/countries.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigCountry>;
template class DataConfigDictionary<ConfigState>;
template class DataConfigDictionary<ConfigCity>;
