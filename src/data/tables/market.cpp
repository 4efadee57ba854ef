#include "data/tables/market.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigAuction>;
