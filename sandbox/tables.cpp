#include "tables.h"

TableFile::TableFile(const std::string& name) : state(luaL_newstate()) {
  const auto file = SOURCE_DIR "/content/tables/" + name + ".lua";
  if (luaL_dofile(state, file.c_str()) == LUA_OK && lua_getglobal(state, name.c_str()) == LUA_TTABLE) return;
  const std::string reason = lua_isstring(state, -1) ? lua_tostring(state, -1) : file + " holds no table of that name";
  lua_close(state);
  throw std::runtime_error(reason);
}
