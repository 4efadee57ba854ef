/*
 * Runs a table's script module and leaves the table on the Lua stack until the destructor drops
 * it.
 */
#include "data/script_table.h"

#include "engine/log.h"
#include "engine/script/stack.h"
#include "resources/LuaScriptManager.h"

ScriptTable::ScriptTable(const std::string& name) {
  auto& scripts = MainManager::Lua();
  try {
    scripts.Init();
    lua_State* lua = scripts.mLuaEnv->state();
    // With 3 values on the stack, the table gets index 4, and the destructor cuts the stack back
    // to 3.
    index = lua_gettop(lua) + 1;
    lua_getglobal(lua, "require");
    script::push(lua, "Data/" + name);
    script::call(lua, 1, 0);
    scripts.ClearConfigPackage(name);
    if (lua_getglobal(lua, name.c_str()) == LUA_TTABLE) {
      state = lua;
      return;
    }
    // Drops the wrong value here, because the destructor does nothing while `state` is null.
    lua_settop(lua, index - 1);
    logs::once(logs::Kind::Error, "the module Data/" + name + " doesn't define the table " + name);
  } catch (const script::ScriptError& error) {
    logs::once(logs::Kind::Error, "the table " + name + " can't be read: " + error.what());
  }
}
