#pragma once
// The environment's side of operation.h.
#include <string>
#include <string_view>
#include <typeinfo>

#include "engine/script/stack.h"

class Object;

namespace script {
struct Instance {
  const std::type_info* type;
  Object* object = nullptr;  // of the engine
  void* at = nullptr;        // or anything else
};

// Errors of C++ become errors of the script that called, with their message.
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

// object.name(...) is object:name(...): the sources write both alike. The function's second upvalue is the object.
void takeObject(lua_State* state);

lua_State* mainOf(lua_State* coroutine);  // the interpreter's own: a coroutine may end before what it has begun

}  // namespace script

namespace script::operations {

void begin(lua_State* state);      // original(), operations(), and a table for each class that is asked for
void end(const lua_State* state);  // withdraws the replacements of this interpreter

// "Class.operation", or "Class.operation(int id)" for one of several. An empty function gives the built-in one back. False: there
// is none.
bool replace(std::string_view name, const Function& function);

// An operation or a field of it. False: it has none of that name.
bool push(lua_State* state, const Instance& instance, std::string_view name);
bool assign(lua_State* state, const Instance& instance, std::string_view name);  // what lies at index 3

void makeClass(lua_State* state, const std::string& name);  // the table on top of the stack shows the class from now on

}  // namespace script::operations
