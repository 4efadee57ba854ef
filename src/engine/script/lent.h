#pragma once
// Synchronizes fields of the game with their tables in scripts. A script reads a list, map or record as a table. If the script
// changes the table, the field is updated before the game continues.
#include <string_view>

struct lua_State;

namespace script::lent {

// Connects the table on top of the stack with the field at `place`, called `name`, of the object at stack index `owner`. If the
// script reads the field again, it gets the same table.
void note(lua_State* state, int owner, std::string_view name, const void* place);

void giveBack(lua_State* state);                     // updates all fields whose tables have changed
void giveBack(lua_State* state, const void* place);  // updates only this field, before a script reads it again
void forget();                                       // disconnects all tables, when no script runs any more

void refill(lua_State* state, int table, int from);  // replaces the content of `table` by the content of `from`

// Copy and compare tables with everything in them. With `anyFunction` all functions count as equal, because a script gets a new
// function each time it reads the same callback.
void pushCopy(lua_State* state, int index, int depth = 0);
bool same(lua_State* state, int one, int other, bool anyFunction = false, int depth = 0);

}  // namespace script::lent
