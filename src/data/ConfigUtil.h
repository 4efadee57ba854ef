#pragma once
// Tables with the game's design data. The headers in data/tables declare the tables and the structs of their rows. Example:
//
//   #include "data/tables/items.h"
//
//   if (const auto* item = ConfigUtil::mConfigItemData[id]) show(item->Name);
//   for (const auto& item : ConfigUtil::mConfigItemData) ...
//   const auto rare = ConfigUtil::mConfigEquipData.rows([](const auto& piece) { return piece.Quality > 3; });
//
// The comment at the top of a table's file, such as content/tables/ConfigItem.lua, explains the columns.
//
// To add a column, add a field to the struct, and explain it in that comment. To add a table, write `struct ConfigX`, declare
// `mConfigXData` at the end of the header, and create the file content/tables/ConfigX.lua.
#include "data/DataConfigDictionary.h"

namespace ConfigUtil {

inline unsigned generation = 1;  // ReInit() increments this, so that each table notices that its rows are old
void ReInit();         // makes each table read its rows again at the next use; call it after a script has changed a table
void LoadBigConfig();  // reads some large tables in advance, while the login scene is loaded

}  // namespace ConfigUtil
