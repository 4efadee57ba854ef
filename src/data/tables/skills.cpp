/*
 * Compiles the dictionary code for skills, their levels, buffs and action scripts.
 */
#include "data/tables/skills.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigSkill>;
template class DataConfigDictionary<ConfigSkillData>;
template class DataConfigDictionary<ConfigBuff>;
template class DataConfigDictionary<ConfigTemplace>;
