#include "app/Payload.h"

void Payload::toScript(lua_State* state) const {
  if (type_) script::push(state, *type_, at_);
  else lua_pushnil(state);
}

// Replaces the payload's value with a value from a script. If possible, the new value is converted to the old value's type. If
// not, texts, numbers and booleans are stored as they are, and any other value empties the payload.
void Payload::fromScript(lua_State* state, int index) {
  const int given = lua_type(state, index);
  if (copy_ && (given == LUA_TTABLE || given == type_->given)) {
    owned_ = copy_(at_);
    at_ = owned_.get();
    script::read(state, index, *type_, owned_.get());
    return;
  }
  const auto hold = [&]<class T>(T value) { *this = Payload(value).kept(); };
  if (given == LUA_TBOOLEAN) hold(script::read<bool>(state, index));
  else if (given == LUA_TSTRING) hold(script::read<std::string>(state, index));
  else if (given != LUA_TNUMBER) *this = Payload();
  else if (lua_isinteger(state, index)) hold(script::read<int>(state, index));
  else hold(script::read<float>(state, index));
}
