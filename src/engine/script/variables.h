#pragma once
// Lets scripts use the variables of a namespace like the fields of a class: UIDataManager.NobilityLv. The build registers
// these variables (scripts/hooks.py).
#include <string_view>
#include <vector>

#include "engine/script/classes.h"

namespace script {

void registerVariables(std::string_view space, std::vector<Field> variables);
const Field* variableOf(std::string_view space, std::string_view name);

template <const char* const* Names, auto... Variables>
bool registerVariables(std::string_view space) {
  std::vector<Field> variables;
  const char* const* name = Names;
  (variables.push_back(field<Variables>(*name++)), ...);
  registerVariables(space, std::move(variables));
  return true;
}

}  // namespace script
