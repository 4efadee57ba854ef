/*
 * Compiles the code that reads and searches the bonus table.
 */
#include "data/tables/buffs.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigOutsideBuff>;
