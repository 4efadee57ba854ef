/*
 * Compiles table access for the clan tables. Their ids are integers, so a search with the text
 * "12" looks for the number 12.
 */
#include "data/tables/clans.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigForceLevel>;
template class DataConfigDictionary<ConfigDonate>;
template class DataConfigDictionary<ConfigCityScience>;
template class DataConfigDictionary<ConfigBossStory>;
template class DataConfigDictionary<ConfigCityBOSS>;
// Rows have RankMin and RankMax, so rowOfRank() works on this table: a row from 4 to 10 applies to
// rank 7.
template class DataConfigDictionary<ConfigBossRank>;
template class DataConfigDictionary<ConfigGoddess>;
template class DataConfigDictionary<ConfigGoddessIdolize>;
template class DataConfigDictionary<ConfigGoddessSave>;
template class DataConfigDictionary<ConfigLiveness>;
template class DataConfigDictionary<ConfigActiveAward>;
template class DataConfigDictionary<ConfigForceBox>;
template class DataConfigDictionary<ConfigGuildBox>;
template class DataConfigDictionary<ConfigRechargeBox>;
