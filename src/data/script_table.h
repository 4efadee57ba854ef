#pragma once
// A global table of the scripts, open for reading while this object lives. Its module, Data/<name>, runs when it must.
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

  lua_State* state = nullptr;  // none where it can't be read; the log tells why
  int index = 0;               // on the stack
};
