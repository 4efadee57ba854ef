#pragma once
// Bonuses that work outside battles, for example on building time. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A bonus outside battles, for example on building time.
struct ConfigOutsideBuff {
  std::int32_t Id{};
  std::string Name, Des;
  std::string Icon;
  std::int32_t Type{};
  std::int32_t BuffID{};
  std::int32_t Level{};
  std::int32_t Time{};
  std::int32_t Quality{};
  std::string Effect;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigOutsideBuff> mConfigOutsideBuffData;

}  // namespace ConfigUtil
