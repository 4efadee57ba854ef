#pragma once
// The design tables. Each header in data/tables declares the structs of the rows, and at its end the tables:
//
//   #include "data/tables/items.h"
//
//   if (const auto* item = ConfigUtil::mConfigItemData[id]) show(item->Name);
//   for (const auto& country : ConfigUtil::mConfigCountryData) ...
//
// A new column is one line in its struct. A new table needs a `struct ConfigX`, a line `mConfigXData` at the end of the header,
// and the file content/tables/ConfigX.lua.
#include "data/DataConfigDictionary.h"

namespace ConfigUtil {

inline unsigned generation = 1;  // incremented by ReInit()
void ReInit();                   // makes each table read its rows again at its next use; called after an update
void LoadBigConfig();            // reads the largest tables in advance, while the loading page is shown

}  // namespace ConfigUtil
