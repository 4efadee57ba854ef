#include "app/Payload.h"

#include "engine/log.h"
#include "engine/script/mistakes.h"
#include "engine/script/operation.h"

void Payload::toScript(lua_State* state) const {
  if (sent_ && sent_->value.push(state)) return;
  if (type_) script::push(state, *type_, at_);
  else lua_pushnil(state);
}

// Replaces the payload's value with a value from a script. If C++ code has sent a struct or list, and the script passes a table
// for it, the table is converted. Otherwise, the payload refers to the script's value. Texts, numbers and booleans are also
// copied, because other interpreters can't use this reference.
void Payload::fromScript(lua_State* state, int index) {
  toScript(state);
  const bool areTables = lua_istable(state, -1) && lua_istable(state, index);
  lua_pop(state, 1);
  if (areTables && !sent_ && !isOfOtherClass(state, index, *type_)) {
    owned_ = copy_(at_);
    at_ = owned_.get();
    script::read(state, index, *type_, owned_.get());
    return;
  }
  const auto hold = [&]<class T>(T value) { *this = Payload(value).kept(); };
  const int given = lua_type(state, index);
  if (given == LUA_TBOOLEAN) hold(script::read<bool>(state, index));
  else if (given == LUA_TSTRING) hold(script::read<std::string>(state, index));
  else if (given != LUA_TNUMBER) *this = Payload();
  else if (lua_isinteger(state, index)) hold(script::read<std::int64_t>(state, index));
  else hold(script::read<double>(state, index));
  if (!lua_isnoneornil(state, index)) sent_.reset(new Sent{script::Function(state, index), script::runningLine(state)});
}

const void* Payload::converted(const script::Type& type, std::string_view name) const {
  const script::CheckingResult checking(sent_->line);
  lua_State* state = sent_->value.push();
  const int index = lua_gettop(state);
  const bool isOther = isOfOtherClass(state, index, type);
  script::Value value = isOther ? script::Value() : readArgument(state, index, type);
  const bool isRight = value.at() && wrongType(state, index, type, value).empty();
  const auto wrong = mistake(state, index, type);
  lua_settop(state, index - 1);
  if (isRight) {
    sent_->isUsed = true;
    return script::keep(std::move(value));
  }
  sent_->mistake = wrong.empty() ? "must be a " + std::string(name) : std::string(wrong);
  return nullptr;
}

void Payload::reportMistake(std::string_view event) const {
  if (sent_ && !sent_->isUsed && !sent_->mistake.empty())
    logs::once(logs::Kind::Error, sent_->line + "the data of " + std::string(event) + " " + sent_->mistake);
}
