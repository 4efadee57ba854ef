#include "features/generals/experience.h"

#include "data/tables/warriors.h"
#include "engine/split.h"
#include "rules/generals.h"

namespace {

const ConfigWarriorExp* levelRow(int stars, int level) { return ConfigUtil::mConfigWarriorExpData.find(stars * 100LL + level); }

int entry(const std::string& list, int number) {  // `number`: 1 for the first entry
  const auto numbers = splitInts(list, '|');
  return number >= 1 && number <= int(numbers.size()) ? numbers[std::size_t(number - 1)] : 0;
}

}  // namespace

int levelLimit(int stars) {
  const auto* row = ConfigUtil::mConfigWarriorStarCostData[stars];
  return row ? row->levelLimit : 0;
}

int materialExp(const CLS_WarriorInfo& material) {
  const auto* kind = ConfigUtil::mConfigWarriorData[material.ConfigId];
  if (kind && kind->IsMaterial == 1) {
    const auto* row = ConfigUtil::mConfigMaterialExpData[kind->Id];
    return row ? entry(row->exp, material.Level) : 0;
  }
  const auto* row = levelRow(material.Satr, material.Level);
  return row ? rules::experienceFrom(material, *row, levelRow(material.Satr, material.Level + 1)) : 0;
}

int materialCost(int stars, const CLS_WarriorInfo& material) {
  const auto* row = ConfigUtil::mConfigWarriorLvupCostData[stars];
  return row ? entry(row->Cost, material.Satr) : 0;
}

int levelWith(int stars, int level, int experience) {
  const int limit = levelLimit(stars);
  while (level < limit) {
    const auto* row = levelRow(stars, level);
    if (!row || row->TotalExp < 0 || experience < row->TotalExp) break;
    ++level;
  }
  return level;
}
