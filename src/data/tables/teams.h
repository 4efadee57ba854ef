#pragma once
// The kinds of line-ups.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigTeam {
  std::int32_t TeamType{};
  std::string Name;
  std::int32_t Forward{};  // generals at the front
  std::int32_t Backup{};   // generals in reserve
  std::int32_t Troops{};   // number of troops in the formation
  double ArmyLoss{};
  double ActiveArmyLoss{};
};

// Places for generals in reserve, by the lord's level.
struct ConfigTeamNnlocked {
  std::int32_t Id{};
  std::int32_t BackupNum{}, Level{};
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigTeam> mConfigTeamData;
inline constinit const DataConfigDictionary<ConfigTeamNnlocked> mConfigTeamNnlockedData;

}  // namespace ConfigUtil
