/*
 * Compiles the dictionary code for both kinds of line-up limits.
 */
#include "data/tables/teams.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigTeam>;
template class DataConfigDictionary<ConfigTeamNnlocked>;
