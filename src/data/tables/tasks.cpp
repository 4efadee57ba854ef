/*
 * Compiles the dictionary code for tasks, chapters, chests and military affairs. The task structs
 * have many fields in common but no base class, so each one needs an instantiation of its own.
 */
#include "data/tables/tasks.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigTask>;
template class DataConfigDictionary<ConfigDailyTask>;
template class DataConfigDictionary<ConfigGuildTask>;
template class DataConfigDictionary<ConfigBranchTask>;
template class DataConfigDictionary<ConfigChapterTask>;
template class DataConfigDictionary<ConfigSprogTask>;
template class DataConfigDictionary<ConfigActivity7Day>;
template class DataConfigDictionary<ConfigBuilt>;
template class DataConfigDictionary<ConfigDailyTaskReward>;
template class DataConfigDictionary<ConfigWeekTaskReward>;
template class DataConfigDictionary<ConfigAffairs>;
