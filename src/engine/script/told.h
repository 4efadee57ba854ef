#pragma once
// Logs mistakes that don't stop a script, with the script's file and line.
#include <string>
#include <string_view>

#include "engine/script/stack.h"

namespace script {

std::string place(lua_State* state);  // place of the running line, such as "mends/prices:12: "; "" if no script runs

void tell(lua_State* state, std::string_view mistake);

// While this object exists and no script runs, mistakes are logged with the place of `function`. Used while the game checks what
// the function has returned.
class Returning {
public:
  explicit Returning(const Function& function);
  ~Returning();
  Returning(const Returning&) = delete;
  Returning& operator=(const Returning&) = delete;

private:
  const Function* outer_;
};

}  // namespace script
