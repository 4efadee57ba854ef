#pragma once
// Logs mistakes in scripts, with file and line. The script continues.
#include <string>
#include <string_view>

#include "engine/script/stack.h"

namespace script {

// Returns the script's file and the line that is running, such as "mends/prices:12: ". Returns "" if no script runs and no
// CheckingResult exists.
std::string runningLine(lua_State* state);

void reportMistake(lua_State* state, std::string_view mistake);

// Create this object before C++ code checks the result of a script's function. Mistakes in the result are then logged with the
// file and line of the function, although the function has already ended.
class CheckingResult {
public:
  explicit CheckingResult(const Function& function);
  explicit CheckingResult(const std::string& line);  // for a value that this line has sent earlier; see runningLine()
  ~CheckingResult();
  CheckingResult(const CheckingResult&) = delete;
  CheckingResult& operator=(const CheckingResult&) = delete;

private:
  const Function* outer_;
  const std::string* outerLine_;
};

}  // namespace script
