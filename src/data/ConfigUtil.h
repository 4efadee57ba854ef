#pragma once
// The design tables by name. A header of data/tables holds the columns of their rows, and below them the tables themselves:
//
//   #include "data/tables/items.h"
//
//   if (const auto* item = ConfigUtil::mConfigItemData[id]) show(item->Name);
//   for (const auto& country : ConfigUtil::mConfigCountryData) ...
//
// A new column is one line in its struct. A new table is `struct ConfigX`, the line of `mConfigXData` at the end of the header,
// and content/tables/ConfigX.lua.
#include "data/DataConfigDictionary.h"

namespace ConfigUtil {

inline unsigned generation = 1;  // of the rows
void ReInit();                   // after an update: each table is read again at its next use
void LoadBigConfig();            // reads the largest tables ahead, behind the loading page

}  // namespace ConfigUtil
