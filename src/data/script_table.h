#pragma once
// Opens a global table of the scripts for reading. It stays on the Lua stack as long as this object exists. The module
// Data/<name> is run if necessary.
#include <lua.hpp>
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
  int index = 0;               // position on the Lua stack
};
