#pragma once
// Tables with the game's design data. Each header in data/tables declares structs for the rows, and at its end the tables:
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
void ReInit();                   // makes all tables read their rows again at the next use; called after an update of the content
void LoadBigConfig();            // reads the largest tables in advance, while the loading page is shown

}  // namespace ConfigUtil
