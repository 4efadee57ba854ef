/*
 * Answers level and experience questions from the config tables, with a general's stars selecting
 * the rows. A missing row leads to 0 in the limit, experience and cost functions.
 */
#include "features/generals/experience.h"

#include "data/level_row.h"
#include "data/tables/warriors.h"
#include "rules/generals.h"

int levelLimit(int stars) {
  const auto* row = levelRow(ConfigUtil::mConfigWarriorStarCostData, stars);
  const auto* last = row ? rules::experienceRow(ConfigUtil::mConfigWarriorExpData, stars, row->levelLimit) : nullptr;
  return last ? last->Level : 0;
}

int materialExp(const CLS_WarriorInfo& material) {
  const auto* kind = ConfigUtil::mConfigWarriorData[material.ConfigId];
  // Generals that exist only as material have a table of their own, with experience by level. For
  // others it is computed from the rows of the present and the next level.
  if (kind && kind->IsMaterial == 1) {
    const auto* row = ConfigUtil::mConfigMaterialExpData[kind->Id];
    return row ? rules::valueAt(row->exp, material.Level) : 0;
  }
  const auto& levels = ConfigUtil::mConfigWarriorExpData;
  const auto* row = rules::experienceRow(levels, material.Satr, material.Level);
  return row ? rules::experienceFrom(material, *row, rules::experienceRow(levels, material.Satr, material.Level + 1)) : 0;
}

int materialCost(int stars, const CLS_WarriorInfo& material) {
  const auto* row = levelRow(ConfigUtil::mConfigWarriorLvupCostData, stars);
  return row ? rules::valueAt(row->Cost, material.Satr) : 0;
}

// Climbs one level at a time from `level` and never lowers it. `experience` is compared with
// TotalExp at each step, and nothing is subtracted on the way.
int levelWith(int stars, int level, int experience) {
  const int limit = levelLimit(stars);
  while (level < limit) {
    // The key joins stars and level: three stars and level 25 give 325.
    const auto* row = ConfigUtil::mConfigWarriorExpData.find(stars * 100LL + level);
    if (!row || row->TotalExp < 0 || experience < row->TotalExp) break;
    ++level;
  }
  return level;
}
