#pragma once
// Calls and replaces operations (operation.h) for the script environment.
#include <string>
#include <string_view>
#include <typeinfo>

#include "engine/script/stack.h"

class Object;

namespace script {
struct Instance {
  const std::type_info* type;
  Object* object = nullptr;  // set for an engine object
  void* at = nullptr;        // set for any other object
};

// Turns C++ exceptions into errors of the calling script, with the same message.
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

// Makes object.name(...) work like object:name(...), because C++ writes both in the same way. The function's second upvalue is
// the object.
void takeObject(lua_State* state);

// returns the interpreter's main state, which is needed for everything that may outlive the coroutine
lua_State* mainOf(lua_State* coroutine);

}  // namespace script

namespace script::operations {

void begin(lua_State* state);      // defines original(), operations(), and a table for each class that a script uses
void end(const lua_State* state);  // removes the hotfixes of this interpreter

// Replaces "Class.operation", or "Class.operation(int id)" if several operations have this name. An empty function restores the
// C++ code. Returns false if there is no such operation.
bool replace(std::string_view name, const Function& function);

// Pushes an operation or a field of the object. Returns false if the object has neither with this name.
bool push(lua_State* state, const Instance& instance, std::string_view name);
bool assign(lua_State* state, const Instance& instance, std::string_view name);  // sets a field to the value at stack index 3

void makeClass(lua_State* state, const std::string& name);  // makes the table on top of the stack the table of this class

}  // namespace script::operations
