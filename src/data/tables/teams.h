#pragma once
// Line-ups, by what they are for.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigTeam {
  std::int32_t TeamType{};
  std::string Name;
  std::int32_t Forward{};  // generals in front
  std::int32_t Backup{};   // generals in reserve
  std::int32_t Troops{};   // of the formation
  double ArmyLoss{};
  double ActiveArmyLoss{};
};

// Places in reserve, by the lord's level.
struct ConfigTeamNnlocked {
  std::int32_t Id{};
  std::int32_t BackupNum{}, Level{};
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigTeam> mConfigTeamData;
inline constinit const DataConfigDictionary<ConfigTeamNnlocked> mConfigTeamNnlockedData;

}  // namespace ConfigUtil
