/*
 * Compiles the dictionary code for single sounds and random groups.
 */
#include "data/tables/sounds.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigSoundEffect>;
template class DataConfigDictionary<ConfigRandomSound>;
