/*
 * Finds constants as text in GlobalConfig, throwing if the row is missing; numbers are parsed from
 * that text on each call.
 */
#include "constants.h"

#include "data/tables/globals.h"
#include "tables.h"

const std::string& constant(EGlobalId id) {
  if (const auto* constant = row<GlobalConfig>(int(id))) return constant->Value;
  throw std::runtime_error("GlobalConfig has no constant " + std::to_string(int(id)));
}

std::int32_t number(EGlobalId id) { return cutToInt(decimal(id)); }

double decimal(EGlobalId id) {
  const auto& text = constant(id);
  const auto number = parseDouble(text);
  // Unparsable text is logged and yields 0; empty text isn't logged.
  if (!number && !text.empty()) script::logWrongConstant(int(id), text);
  return number.value_or(0);
}
