#pragma once
// Lets scripts call and replace operations, which are the game's C++ functions with a hook (operation.h).
#include <string>
#include <string_view>
#include <typeinfo>
#include <vector>

#include "engine/script/stack.h"

class Object;

namespace script {
struct Instance {
  const std::type_info* type;
  Object* object = nullptr;  // the object, if its class is derived from Object
  void* at = nullptr;        // the object's address, if its class isn't derived from Object
};

// Lets Lua call `Body`. Converts C++ exceptions to Lua errors with the script's file and line.
template <int (*Body)(lua_State*)>
int safely(lua_State* state) {
  try {
    return Body(state);
  } catch (const std::exception& error) {
    luaL_where(state, 1);
    lua_pushstring(state, error.what());
    lua_concat(state, 2);
  }
  return lua_error(state);
}

// Inserts the object as the first argument if a script has written object.name(...) instead of object:name(...). The object is
// the second upvalue of the running Lua function.
void takeObject(lua_State* state);

// Returns the interpreter's main state. Store this state instead of a coroutine's, because the coroutine may end earlier.
lua_State* mainOf(lua_State* coroutine);

}  // namespace script

namespace script::operations {

// Defines the Lua functions original() and operations(). Also lets scripts use the game's classes, enumerations and functions by
// their names.
void begin(lua_State* state);
void end(const lua_State* state);  // removes the hotfixes of this interpreter

// Replaces "Class.operation" by a Lua function. If the name is overloaded, "Class.operation(int id)" selects one overload. If
// `function` is null, removes all hotfixes of the operation. Returns false if there is no such operation.
bool replace(std::string_view name, const Function& function);

// Pairs of classes: the second class has taken over operations of the first one. Older updates still name these operations by the
// first class. So with {"WorldMapManager", "MapCities"}, "WorldMapManager.IscCould" replaces MapCities.IscCould.
struct Successors {
  explicit Successors(std::vector<std::pair<std::string_view, std::string_view>> classes);
};

// Pushes an operation or a field of the object onto the Lua stack. Returns false if the object has none with this name.
bool push(lua_State* state, const Instance& instance, std::string_view name);
bool assign(lua_State* state, const Instance& instance, std::string_view name);  // sets a field to the value at stack index 3

// Lets scripts use the Lua table on top of the stack like the class `name`, for example to call Class.operation().
void makeClass(lua_State* state, const std::string& name);

}  // namespace script::operations
