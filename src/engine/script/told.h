#pragma once
// A script's mistakes that nothing fails for: the log names them, with file and line.
#include <string>
#include <string_view>

#include "engine/script/stack.h"

namespace script {

std::string place(lua_State* state);  // "mends/prices:12: ", of the line that runs; "" where none does

void tell(lua_State* state, std::string_view mistake);

// While it exists no line runs, but this function has just returned something.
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
