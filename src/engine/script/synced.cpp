#include "engine/script/synced.h"

#include <cmath>
#include <map>
#include <string>
#include <utility>

#include "engine/log.h"
#include "engine/script/mistakes.h"
#include "engine/script/operations.h"

namespace script::synced {

static constexpr int maxDepth = 16;  // levels of nested tables; limited because a table may contain itself

void pushCopy(lua_State* state, int index, int depth) {
  index = lua_absindex(state, index);
  if (!lua_istable(state, index) || depth > maxDepth) return lua_pushvalue(state, index);
  luaL_checkstack(state, 6, "tables within tables");
  lua_newtable(state);
  for (lua_pushnil(state); lua_next(state, index); lua_pop(state, 1)) {
    lua_pushvalue(state, -2);
    pushCopy(state, -2, depth + 1);
    lua_rawset(state, -5);
  }
}

bool same(lua_State* state, int one, int other, bool anyFunction, int depth) {
  if (lua_rawequal(state, one, other)) return true;
  if (lua_type(state, one) != lua_type(state, other)) return false;
  if (lua_isfunction(state, one)) return anyFunction;
  if (lua_type(state, one) == LUA_TNUMBER) return std::isnan(lua_tonumber(state, one)) && std::isnan(lua_tonumber(state, other));
  if (!lua_istable(state, one)) return lua_compare(state, one, other, LUA_OPEQ);
  if (depth > maxDepth) return true;
  one = lua_absindex(state, one), other = lua_absindex(state, other);
  luaL_checkstack(state, 6, "tables within tables");
  const int top = lua_gettop(state);
  int more = 0;
  bool equal = true;
  for (lua_pushnil(state); equal && lua_next(state, one); ++more) {
    lua_pushvalue(state, -2);
    lua_rawget(state, other);
    equal = same(state, -2, -1, anyFunction, depth + 1);
    lua_settop(state, top + 1);
  }
  lua_settop(state, top);
  for (lua_pushnil(state); equal && lua_next(state, other); lua_pop(state, 1)) --more;
  lua_settop(state, top);
  return equal && more == 0;
}

namespace {

struct SyncedField {
  lua_State* state;        // the interpreter that has the table
  int owner, table, then;  // references in the Lua registry; `then` is a copy of the field's last known value
  std::string name, read;  // name of the field, and line of the script that read it
};
std::map<std::pair<lua_State*, const void*>, SyncedField> all;  // all synchronized fields, by interpreter and address
bool isSyncing = false;                                         // true while writeBack() compares or updates a field

void push(lua_State* state, int reference) { lua_rawgeti(state, LUA_REGISTRYINDEX, reference); }

void keepCopy(lua_State* state, SyncedField& field, int index) {
  pushCopy(state, index);
  lua_rawseti(state, LUA_REGISTRYINDEX, field.then);
}

// Updates one field if its table has changed. Raises a Lua error if the field's object was destroyed, or if the game has changed
// the field, too.
int writeBackOne(lua_State* state) {
  auto& field = *static_cast<SyncedField*>(lua_touserdata(state, 1));
  push(state, field.owner), push(state, field.table), push(state, field.then);
  if (same(state, 3, 4, false)) return 0;
  lua_getfield(state, 2, field.name.c_str());
  if (!same(state, 4, 5, true)) {
    lua_pushfstring(state, "the game has changed %s since the script read it: read it again, then change it", field.name.c_str());
    return lua_error(state);
  }
  // Calls __newindex directly, in order to pass the old value as a fourth argument. Then only the changed fields of a record
  // are written.
  luaL_getmetafield(state, 2, "__newindex");
  lua_pushvalue(state, 2), script::push(state, field.name), lua_pushvalue(state, 3), lua_pushvalue(state, 4);
  lua_call(state, 4, 0);
  keepCopy(state, field, 3);
  return 0;
}

void writeBack(lua_State* state, SyncedField& field) {
  if (std::exchange(isSyncing, true)) return;
  luaL_checkstack(state, 4, "tables of the game");
  lua_pushcfunction(state, writeBackOne);
  lua_pushlightuserdata(state, &field);
  if (lua_pcall(state, 1, 0, 0) != LUA_OK) {
    logs::write(logs::Kind::Error, field.read + lua_tostring(state, -1));
    lua_pop(state, 1);
    push(state, field.table);
    keepCopy(state, field, -1);  // the table now counts as unchanged, so that this error isn't logged again
    lua_pop(state, 1);
  }
  isSyncing = false;
}

void release(const SyncedField& field) {
  for (const int reference : {field.owner, field.table, field.then}) luaL_unref(field.state, LUA_REGISTRYINDEX, reference);
}

}  // namespace

void replaceContent(lua_State* state, int table, int from) {
  const auto set = [&](bool empty) {
    for (lua_pushnil(state); lua_next(state, empty ? table : from);) {
      lua_pushvalue(state, -2);
      lua_insert(state, -2);
      if (empty) lua_pop(state, 1), lua_pushnil(state);
      lua_rawset(state, table);
    }
  };
  set(true), set(false);
}

void connect(lua_State* state, int owner, std::string_view name, const void* address) {
  if (isSyncing || !lua_istable(state, -1)) return;
  luaL_checkstack(state, 8, "tables of the game");
  const int now = lua_gettop(state);
  const std::pair key(mainOf(state), address);
  if (const auto known = all.find(key); known != all.end()) {
    push(state, known->second.owner);
    const bool sameOwner = lua_compare(state, -1, owner, LUA_OPEQ) && known->second.name == name;
    lua_pop(state, 1);
    if (sameOwner) {
      push(state, known->second.table), push(state, known->second.then);
      if (!same(state, now, -1, true)) {  // the game has changed the field, so the script's table is updated
        keepCopy(state, known->second, now);
        replaceContent(state, now + 1, now);
      }
      lua_settop(state, now + 1);
      return lua_replace(state, now);
    }
    release(known->second);
    all.erase(known);
  }
  SyncedField field{.state = key.first, .name = std::string(name), .read = script::runningLine(state)};
  lua_pushvalue(state, owner), field.owner = luaL_ref(state, LUA_REGISTRYINDEX);
  lua_pushvalue(state, now), field.table = luaL_ref(state, LUA_REGISTRYINDEX);
  pushCopy(state, now), field.then = luaL_ref(state, LUA_REGISTRYINDEX);
  all.emplace(key, std::move(field));
}

void writeBack(lua_State* state) {
  const auto* interpreter = mainOf(state);
  for (auto& [key, field] : all)
    if (key.first == interpreter) writeBack(state, field);
}

void writeBack(lua_State* state, const void* address) {
  if (const auto field = all.find({mainOf(state), address}); field != all.end()) writeBack(state, field->second);
}

void disconnectAll() {
  for (const auto& [key, field] : all) release(field);
  all.clear();
}

}  // namespace script::synced
