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
  // Examples: "1202_12000": farms (EBuildingType 1202) produce 120 % of the usual amount. "1_8000": construction takes 80 % of
  // the usual time.
  std::string Effect;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigOutsideBuff> mConfigOutsideBuffData;

}  // namespace ConfigUtil
