#include "tables.h"

#include <lualib.h>

#include <cstdlib>

#include "data/tables/warrior_combat.h"
#include "engine/split.h"
#include "source_dir.h"

// The table ConfigWarrior also contains the columns of ConfigWarriorCombat. Without this registration, they would be reported as
// unknown columns.
static const bool isCombatRegistered = script::registerRecord<ConfigWarriorCombat>();

TableFile::TableFile(const std::string& name) : state(luaL_newstate()) {
  luaL_requiref(state, "_G", luaopen_base, 1);  // Lua's base library, because some table files call pairs()
  lua_pop(state, 1);
  const char* const changed = std::getenv("TABLES");  // scripts/hotfix sets this to the folder with the update's tables
  const auto file = std::string(changed ? changed : SOURCE_DIR "/content/tables") + "/" + name + ".lua";
  if (luaL_dofile(state, file.c_str()) == LUA_OK && lua_getglobal(state, name.c_str()) == LUA_TTABLE) return;
  const std::string reason = lua_isstring(state, -1) ? lua_tostring(state, -1) : file + " holds no table of that name";
  lua_close(state);
  throw std::runtime_error(reason);
}

bool isWithin(std::string_view hours, DateTime now) {
  return std::ranges::any_of(split(hours, '|'), [minute = minuteOf(now)](std::string_view span) {
    const auto ends = split(span, '-');
    return minuteOf(ends.at(0)) <= minute && minute < minuteOf(ends.at(1));
  });
}
