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

class Environment {
public:
  // Returns the source code of the module that a script loads with `require`, or nullopt if there is no such module.
  using Loader = std::function<std::optional<std::string>(const std::string& module)>;

  explicit Environment(Loader loader);
  ~Environment();
  Environment(const Environment&) = delete;
  Environment& operator=(const Environment&) = delete;

  void run(std::string_view text);  // throws ScriptError if the script fails
  lua_State* state() const { return state_.get(); }
  // Removes this interpreter's hotfixes, and all event listeners that scripts have added without a component as owner.
  void forget();

  static Scope& scope();  // contains the event listeners that scripts have added without a component as owner

private:
  std::unique_ptr<lua_State, void (*)(lua_State*)> state_;
  Loader loader_;
};

}  // namespace script
