#pragma once
// Table rows for the goddess's levels. Null if the design table has no such level.
#include "data/tables/clans.h"
#include "protocol/social/Goddess.h"

inline const ConfigGoddess* gradeOf(const CLS_GoddessInfo& goddess) {
  return ConfigUtil::mConfigGoddessData.find(goddess.Advance * 100 + goddess.Level);
}

inline const ConfigGoddess* nextGradeOf(const CLS_GoddessInfo& goddess) {
  const auto* nextLevel = gradeOf({.Advance = goddess.Advance, .Level = goddess.Level + 1});
  return nextLevel ? nextLevel : gradeOf({.Advance = goddess.Advance + 1, .Level = 1});
}
