#pragma once
// Bonuses that work outside battles, for example on building time.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigOutsideBuff {
  std::int32_t Id{};
  std::string Name, Des;  // text keys
  std::string Icon;
  std::int32_t Type{};    // the list of active bonuses is sorted by this number
  std::int32_t BuffID{};  // kind of effect; 103: building time
  std::int32_t Level{};
  std::int32_t Time{};
  std::int32_t Quality{};
  std::string Effect;  // such as "1_8000": a code, then the new value in 1/10000 of the normal value (here 80 %)
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigOutsideBuff> mConfigOutsideBuffData;

}  // namespace ConfigUtil
