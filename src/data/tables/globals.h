#pragma once
// The constants of the game. The client reads them through data/global_constants.h. Columns: see content/tables.
#include <cstdint>
#include <string>
#include <string_view>

#include "data/ConfigUtil.h"

// A constant of the game. EGlobalId names the constants.
struct GlobalConfig {
  static constexpr std::string_view columnWithZeros = "Value";

  std::int32_t GlobalId{};
  std::string Value;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<GlobalConfig> mGlobalConfigData;

}  // namespace ConfigUtil
