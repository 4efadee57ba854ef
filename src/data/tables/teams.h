#pragma once
// Limits for line-ups: how many generals the player can send into each kind of battle.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigTeam {
  std::int32_t TeamType{};
  std::string Name;
  std::int32_t Forward{};  // maximum number of generals at the front
  std::int32_t Backup{};   // maximum number of generals in reserve
  std::int32_t Troops{};   // above 0: the battle uses soldiers from the barracks
  double ArmyLoss{};
  double ActiveArmyLoss{};
};

// Maximum number of generals in reserve, by the lord's level.
struct ConfigTeamNnlocked {
  std::int32_t Id{};
  std::int32_t BackupNum{}, Level{};
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigTeam> mConfigTeamData;
inline constinit const DataConfigDictionary<ConfigTeamNnlocked> mConfigTeamNnlockedData;

}  // namespace ConfigUtil
