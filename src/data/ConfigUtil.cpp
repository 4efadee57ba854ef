/*
 * Connects the design tables with the scripts and controls when their rows are read. ConvertRows
 * is registered during static initialisation, before any function here is called.
 */
#include "data/ConfigUtil.h"

#include "data/tables/battles.h"
#include "data/tables/buildings.h"
#include "data/tables/items.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "engine/script/rows.h"
#include "engine/script/table.h"

// Called by scripts/fields.lua before a script uses a table.
static const bool exposed = (script::expose("ConfigUtil", typeid(void), nullptr,
                                            {"ConvertRows",
                                             [](lua_State* state) {
                                               // Argument 1 is the script's table and argument 2 is
                                               // a name. The script gets no result.
                                               script::convertRows(state, 1, script::read<std::string>(state, 2));
                                               return 0;
                                             },
                                             true}),
                             true);

// Reads nothing itself, so calling it several times in a row costs little.
void ConfigUtil::ReInit() { ++generation; }

void ConfigUtil::LoadBigConfig() {
  // The sizes are discarded: size() is called because it calls read().
  const auto read = [](const auto&... tables) { (tables.size(), ...); };
  read(mConfigSkillDataData, mConfigMonsterData, mConfigBuffData, mConfigSkillData, mConfigBuildingData, mConfigWarriorData,
       mConfigItemData, mConfigScienceData, mConfigStageData);
}
