/*
 * Reads constants as text and converts them to numbers for C++ code and scripts. The typed
 * constant() and the list function both start from GetGlobalConfigData(). Scripts reach constant()
 * through pushConstant(), which is registered when the program initialises its static variables.
 */
#include "data/global_constants.h"

#include <cmath>

#include "data/tables/globals.h"
#include "engine/format.h"
#include "engine/script/rows.h"
#include "engine/script/table.h"
#include "engine/split.h"

const GlobalConfig* UIDataManager::GetEGlobalDataAll(EGlobalId id) { return ConfigUtil::mGlobalConfigData.find(id); }

std::string UIDataManager::GetEGlobalData(EGlobalId id) {
  const auto* constant = GetEGlobalDataAll(id);
  return constant ? constant->Value : "";
}

std::string UIDataManager::GetGlobalConfigData(EGlobalId id) {
  const auto* constant = ConfigUtil::mGlobalConfigData[id];
  return constant ? constant->Value : "";
}

// A text that isn't a number at all is logged, but an empty one isn't logged here. In both cases
// the caller gets `otherwise`.
template <class Number>
Number UIDataManager::constant(EGlobalId id, Number otherwise) {
  const auto text = GetGlobalConfigData(id);
  if (!text.empty() && !parseDouble(text)) script::logWrongConstant(int(id), text);
  if constexpr (std::same_as<Number, int>) return parseInt(text).value_or(otherwise);
  else if constexpr (std::same_as<Number, std::int64_t>) return parseLong(text).value_or(otherwise);
  else return Number(parseDouble(text).value_or(otherwise));
}
// The template's body is visible only in this source file, so other files can link only the types
// instantiated here. A new type needs its own line.
template int UIDataManager::constant(EGlobalId, int);
template std::int64_t UIDataManager::constant(EGlobalId, std::int64_t);
template float UIDataManager::constant(EGlobalId, float);
template double UIDataManager::constant(EGlobalId, double);

// A part that isn't a number becomes 0, so that the others keep their positions: "1|x|3" gives 1,
// 0, 3.
std::vector<float> UIDataManager::GetGlobalConfigDataList(EGlobalId id) {
  std::vector<float> numbers;
  const auto text = GetGlobalConfigData(id);
  for (const auto part : split(text, '|')) numbers.push_back(float(parseDouble(part).value_or(0)));
  return numbers;
}

// Implements the script function UIDataManager.constant(EGlobalId["..."]).
static int pushConstant(lua_State* state) {
  // Scripts can't pass a default, so they get 0 if the constant has no numeric value. Whole values
  // are pushed as integers: 2.0 becomes 2, while 2.5 stays fractional.
  const auto number = UIDataManager::constant<double>(script::read<EGlobalId>(state, 1));
  if (number == std::floor(number)) script::push(state, std::int64_t(number));
  else script::push(state, number);
  return 1;
}
static const bool exposesConstants =
    (script::expose("UIDataManager", typeid(void), nullptr, {"constant", pushConstant, true}), true);
