/*
 * Compiles the dictionary code for forbidden words, help texts, result messages and tips.
 */
#include "data/tables/texts.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigBadwords>;
template class DataConfigDictionary<ConfigHelp>;
template class DataConfigDictionary<ConfigProtocolResult>;
template class DataConfigDictionary<ConfigTips>;
