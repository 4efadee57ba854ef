#pragma once
// The design tables by name. The columns of a row stand in a header of data/tables:
//
//   #include "data/ConfigUtil.h"
//   #include "data/tables/items.h"
//
//   if (const auto* item = ConfigUtil::mConfigItemData[id]) show(item->Name);
//   for (const auto& country : ConfigUtil::mConfigCountryData) ...
//
// A new column is one line in its struct. A new struct also needs the line `template class DataConfigDictionary<Row>;` in
// the source file beside its header.
#include "data/DataConfigDictionary.h"

#define TABLE(Row) struct Row;
#include "data/tables.def"
#undef TABLE

namespace ConfigUtil {

#define TABLE(Row) inline constinit const DataConfigDictionary<Row> m##Row##Data{#Row};
#include "data/tables.def"
#undef TABLE

inline unsigned generation = 1;  // of the rows
void ReInit();                   // after an update: each table is read again at its next use
void LoadBigConfig();            // reads the largest tables ahead, behind the loading page

}  // namespace ConfigUtil
