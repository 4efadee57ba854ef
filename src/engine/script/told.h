#pragma once
// Logs mistakes in scripts that don't stop them, with file and line.
#include <string>
#include <string_view>

#include "engine/script/stack.h"

namespace script {

std::string place(lua_State* state);  // place of the running line, such as "mends/prices:12: "; "" if no script runs

void tell(lua_State* state, std::string_view mistake);

// While this object exists, mistakes are reported for this function, which has just returned a wrong result.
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
