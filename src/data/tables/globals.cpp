/*
 * Instantiates the table dictionary for the game's constants, whose values are stored as strings.
 */
#include "data/tables/globals.h"

#include "data/read_table.h"

template class DataConfigDictionary<GlobalConfig>;
