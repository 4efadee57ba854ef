/*
 * Finds the script position for a message: the innermost running Lua line, else what the latest
 * living CheckingResult has stored in two shared pointers.
 */
#include "engine/script/mistakes.h"

#include <fmt/format.h>
#include <lua.h>

#include <utility>

#include "engine/log.h"

namespace script {

// Both pointers are borrowed, so their targets must outlive the CheckingResult.
static const Function* checked = nullptr;
static const std::string* checkedLine = nullptr;

std::string runningLine(lua_State* state) {
  lua_Debug info{};
  // C functions have currentline -1, so the search moves on to their callers.
  for (int level = 0; lua_getstack(state, level, &info); ++level)
    if (lua_getinfo(state, "Sl", &info) && info.currentline > 0) return fmt::format("{}:{}: ", info.short_src, info.currentline);
  if (checkedLine) return *checkedLine;
  if (!checked || !checked->push(state)) return "";
  // The ">" option pops the pushed function, which keeps the stack balanced.
  lua_getinfo(state, ">S", &info);
  return fmt::format("{}:{}: ", info.short_src, info.linedefined);
}

void reportMistake(lua_State* state, std::string_view mistake) {
  logs::once(logs::Kind::Error, runningLine(state) + std::string(mistake));
}

// Hides an outer line, which runningLine() would otherwise prefer to this function.
CheckingResult::CheckingResult(const Function& function)
    : outer_(std::exchange(checked, &function)), outerLine_(std::exchange(checkedLine, nullptr)) {}
CheckingResult::CheckingResult(const std::string& line) : outer_(checked), outerLine_(std::exchange(checkedLine, &line)) {}
CheckingResult::~CheckingResult() { checked = outer_, checkedLine = outerLine_; }

}  // namespace script
