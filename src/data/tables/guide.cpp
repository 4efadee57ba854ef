/*
 * Instantiates the table dictionary for the steps of the beginners' guide and of feature tours.
 */
#include "data/tables/guide.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigGuide>;
template class DataConfigDictionary<SyTeacher>;
