/*
 * Compiles the dictionary code for the three row types of name parts.
 */
#include "data/tables/names.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigSurname>;
template class DataConfigDictionary<ConfigMalename>;
template class DataConfigDictionary<ConfigFemalename>;
