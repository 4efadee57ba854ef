#pragma once
// Functions that return the table row for the goddess's current or next level, or null if the table has no such level.
#include "data/level_row.h"
#include "data/tables/clans.h"
#include "protocol/social/Goddess.h"

inline const ConfigGoddess* levelRowOf(const CLS_GoddessInfo& goddess) {
  return levelRow(ConfigUtil::mConfigGoddessData, goddess.Advance * 100LL + goddess.Level, 1000);
}

inline const ConfigGoddess* nextLevelRowOf(const CLS_GoddessInfo& goddess) {
  const auto* row = levelRowOf(goddess);
  return row && row + 1 != ConfigUtil::mConfigGoddessData.end() ? row + 1 : nullptr;
}
