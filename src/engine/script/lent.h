#pragma once
// Synchronizes fields of C++ objects with their tables in scripts. A script reads a list, map or record as a table. If the script
// changes the table, the field is updated before C++ code continues.
#include <string_view>

struct lua_State;

namespace script::lent {

// Connects a field with the table on top of the stack. The field is at the address `place`, has the name `name`, and belongs to
// the object at the stack index `owner`. If the script reads the field again, it gets the same table.
void note(lua_State* state, int owner, std::string_view name, const void* place);

void giveBack(lua_State* state);                     // updates all fields whose tables have changed
void giveBack(lua_State* state, const void* place);  // updates only the field at the address `place`
void forget();                                       // disconnects all tables; called when no script runs any more

void refill(lua_State* state, int table, int from);  // replaces the content of `table` with the content of `from`

// These functions copy and compare tables, including the tables inside them. If `anyFunction` is true, all functions count as
// equal, because a script gets a new function each time it reads the same callback.
void pushCopy(lua_State* state, int index, int depth = 0);
bool same(lua_State* state, int one, int other, bool anyFunction = false, int depth = 0);

}  // namespace script::lent
