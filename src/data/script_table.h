#pragma once
// Opens a global Lua table for reading. The table stays on the Lua stack as long as this object exists. If necessary, the
// constructor runs the script module Data/<name>, which defines the table.
#include <lua.h>

#include <string>

class ScriptTable {
public:
  explicit ScriptTable(const std::string& name);
  ~ScriptTable() {
    if (state) lua_settop(state, index - 1);
  }
  ScriptTable(const ScriptTable&) = delete;
  ScriptTable& operator=(const ScriptTable&) = delete;

  explicit operator bool() const { return state != nullptr; }

  lua_State* state = nullptr;  // null if the table can't be read; the reason is logged
  int index = 0;               // position of the table on the Lua stack
};
