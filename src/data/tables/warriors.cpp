#include "data/tables/warriors.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigWarrior>;
