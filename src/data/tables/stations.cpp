/*
 * Compiles the dictionary code for stages; stations.h itself doesn't include the template.
 */
#include "data/tables/stations.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigStation>;
