/*
 * Instantiates the table dictionary for navigation targets and for features that open by level.
 */
#include "data/tables/functions.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigInterfaceFunction>;
template class DataConfigDictionary<ConfigSyOpen>;
