#pragma once
// The constants of the game. The client reads them through data/global_constants.h.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct GlobalConfig {
  std::int32_t GlobalId{};  // number of the constant (EGlobalId)
  std::string Value;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<GlobalConfig> mGlobalConfigData;

}  // namespace ConfigUtil
