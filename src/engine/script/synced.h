#pragma once
// Synchronizes fields of C++ objects with their tables in scripts. A script reads a list, map or record as a table. If the script
// changes the table, the field is updated before C++ code continues.
#include <string_view>

struct lua_State;

namespace script::synced {

// Connects the field `name` at this address with the table on top of the stack. The object that has the field is at the stack
// index `owner`. If the script reads the field again, it gets the same table.
void connect(lua_State* state, int owner, std::string_view name, const void* address);

void writeBack(lua_State* state);                       // updates all fields whose tables have changed
void writeBack(lua_State* state, const void* address);  // updates only the field at this address
void disconnectAll();                                   // ends all synchronization; only call it while no script is running

void replaceContent(lua_State* state, int table, int from);

// These functions copy and compare tables, including the tables inside them. If `anyFunction` is true, all functions count as
// equal, because a script gets a new function each time it reads the same callback.
void pushCopy(lua_State* state, int index, int depth = 0);
bool same(lua_State* state, int one, int other, bool anyFunction = false, int depth = 0);

}  // namespace script::synced
