/*
 * Compiles reading and searching for the battle tables; a row type without a line here fails at
 * linking.
 */
#include "data/tables/battles.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigStage>;
template class DataConfigDictionary<ConfigMonster>;
template class DataConfigDictionary<ConfigSoldiers>;
template class DataConfigDictionary<ConfigStrategy>;
template class DataConfigDictionary<ConfigRepress>;
template class DataConfigDictionary<ConfigTeachStage>;
