/*
 * Prefixes mistakes with the innermost running script line, or else with the line where the
 * function being checked is defined.
 */
#include "engine/script/told.h"

#include <fmt/format.h>

#include <lua.hpp>
#include <utility>

#include "engine/log.h"

namespace script {

static const Function* returned = nullptr;

std::string place(lua_State* state) {
  lua_Debug info{};
  // C functions have a currentline of -1, so the search moves on to their caller.
  for (int level = 0; lua_getstack(state, level, &info); ++level)
    if (lua_getinfo(state, "Sl", &info) && info.currentline > 0) return fmt::format("{}:{}: ", info.short_src, info.currentline);
  if (!returned || !returned->push(state)) return "";
  // The ">" pops the pushed function, which keeps the stack balanced.
  lua_getinfo(state, ">S", &info);
  return fmt::format("{}:{}: ", info.short_src, info.linedefined);
}

void tell(lua_State* state, std::string_view mistake) { logs::once(logs::Kind::Error, place(state) + std::string(mistake)); }

Returning::Returning(const Function& function) : outer_(std::exchange(returned, &function)) {}
// Nested objects must end in reverse order, or `returned` would be left at the wrong function.
Returning::~Returning() { returned = outer_; }

}  // namespace script
