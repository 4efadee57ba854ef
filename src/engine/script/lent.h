#pragma once
// A list, a map or a record that a script reads from a field is a table, and that field's as long as the script runs: what it
// changes there the game has before it goes on.
#include <string_view>

struct lua_State;

namespace script::lent {

// The value on top was read from `place`, the field `name` of what lies at `owner`. The same place gives the same table.
void note(lua_State* state, int owner, std::string_view name, const void* place);

void giveBack(lua_State* state);                     // all that was changed
void giveBack(lua_State* state, const void* place);  // from this field alone, before it is read again
void forget();                                       // no script runs any more

void refill(lua_State* state, int table, int from);  // the table holds what the other one does

// Tables with all that is in them. The game makes a new function each time that it is asked for one: `anyFunction` is as good as
// another.
void pushCopy(lua_State* state, int index, int depth = 0);
bool same(lua_State* state, int one, int other, bool anyFunction = false, int depth = 0);

}  // namespace script::lent
