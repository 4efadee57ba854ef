/*
 * Compiles the dictionary code for the thirteen row types about generals. WarriorAttributes isn't
 * among them: it is no table row, but the result that the at() functions put together from the
 * numbered columns of ConfigWarriorStar and ConfigWarriorAdvance.
 */
#include "data/tables/warriors.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigWarrior>;
template class DataConfigDictionary<ConfigWarriorExp>;
template class DataConfigDictionary<ConfigWarriorLvupCost>;
template class DataConfigDictionary<ConfigMaterialExp>;
template class DataConfigDictionary<ConfigWarriorStarCost>;
template class DataConfigDictionary<ConfigWarriorStrengthen>;
template class DataConfigDictionary<ConfigWarriorIntensify>;
template class DataConfigDictionary<ConfigWarriorCollect>;
template class DataConfigDictionary<ConfigWarriorBag>;
template class DataConfigDictionary<ConfigAdvanceTalent>;
template class DataConfigDictionary<ConfigWarriorStar>;
template class DataConfigDictionary<ConfigWarriorAdvance>;
template class DataConfigDictionary<ConfigWarriorWake>;
