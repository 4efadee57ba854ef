#pragma once
// A Lua interpreter whose scripts can use the game's classes.
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>

#include "engine/scope.h"

struct lua_State;

namespace script {

// Ends scripts that would run forever. While a Limit exists, a script may run 100 million instructions, which takes a few
// seconds. Instructions are counted instead of time, so that a script on a slow phone isn't ended too early.
class Limit {
public:
  Limit(lua_State* state, const char* what);  // the error message contains `what`; a Limit inside another one has no effect
  ~Limit();
  Limit(const Limit&) = delete;
  Limit& operator=(const Limit&) = delete;

private:
  lua_State* state_;
};

class Environment {
public:
  // Returns the text of the module that a script loads with `require`, or nothing if there is no such module. If the loader
  // throws, `require` fails.
  using Loader = std::function<std::optional<std::string>(const std::string& module)>;

  explicit Environment(Loader loader);
  ~Environment();
  Environment(const Environment&) = delete;
  Environment& operator=(const Environment&) = delete;

  void run(std::string_view text);  // throws ScriptError with the interpreter's message
  lua_State* state() const { return state_.get(); }
  void forget();  // removes this interpreter's hotfixes, and ends everything that scripts have started

  static Scope& scope();  // owns everything that scripts have started

private:
  std::unique_ptr<lua_State, void (*)(lua_State*)> state_;
  Loader loader_;
};

}  // namespace script
