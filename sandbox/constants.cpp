#include "constants.h"

#include "data/tables/globals.h"
#include "tables.h"

const std::string& constant(EGlobalId id) {
  if (const auto* constant = row<GlobalConfig>(int(id))) return constant->Value;
  throw std::runtime_error("GlobalConfig has no constant " + std::to_string(int(id)));
}

std::int32_t number(EGlobalId id) { return std::stoi(constant(id)); }
double decimal(EGlobalId id) { return std::stod(constant(id)); }
