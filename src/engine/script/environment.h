#pragma once
// The one environment that the game's scripts run in.
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>

#include "engine/scope.h"

struct lua_State;

namespace script {

// While it exists, scripts may run some hundred million instructions, a second or a few: then they have lost their way, and end
// with an error. Counted, not timed: a slow phone does no harm, nor a player who leaves the game for a while.
class Limit {
public:
  Limit(lua_State* state, const char* what);  // the error names it. Within another one that holds, it does nothing
  ~Limit();
  Limit(const Limit&) = delete;
  Limit& operator=(const Limit&) = delete;

private:
  lua_State* state_;
};

class Environment {
public:
  // Gives the text of a module that `require` asks for: none where there is none. May throw: the `require` fails with it.
  using Loader = std::function<std::optional<std::string>(const std::string& module)>;

  explicit Environment(Loader loader);
  ~Environment();
  Environment(const Environment&) = delete;
  Environment& operator=(const Environment&) = delete;

  void run(std::string_view text);  // throws ScriptError with the interpreter's message
  lua_State* state() const { return state_.get(); }
  void forget();  // gives back all replaced operations and ends what scripts have begun

  static Scope& scope();  // of what scripts begin

private:
  std::unique_ptr<lua_State, void (*)(lua_State*)> state_;
  Loader loader_;
};

}  // namespace script
