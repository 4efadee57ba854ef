#pragma once
// Limits for line-ups: how many generals the player can send into each kind of battle. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A kind of battle, with the limits for the player's line-up.
struct ConfigTeam {
  std::int32_t TeamType{};
  std::string Name;
  std::int32_t Forward{};
  std::int32_t Backup{};
  std::int32_t Troops{};
  double ArmyLoss{};
  double ActiveArmyLoss{};
};

// Each row says from which lord's level on the player can have `BackupNum` generals in reserve.
struct ConfigTeamNnlocked {
  std::int32_t Id{};
  std::int32_t BackupNum{}, Level{};
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigTeam> mConfigTeamData;
inline constinit const DataConfigDictionary<ConfigTeamNnlocked> mConfigTeamNnlockedData;

}  // namespace ConfigUtil
