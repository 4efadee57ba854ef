#pragma once
// Functions that return the table row for the goddess's current or next level, or null if the table has no such level.
#include "data/tables/clans.h"
#include "protocol/social/Goddess.h"

inline const ConfigGoddess* levelRowOf(const CLS_GoddessInfo& goddess) {
  return ConfigUtil::mConfigGoddessData.find(goddess.Advance * 100LL + goddess.Level);
}

inline const ConfigGoddess* nextLevelRowOf(const CLS_GoddessInfo& goddess) {
  const auto* nextLevel = levelRowOf({.Advance = goddess.Advance, .Level = goddess.Level + 1});
  return nextLevel ? nextLevel : levelRowOf({.Advance = goddess.Advance + 1, .Level = 1});
}
