/*
 * Looks up troop types by job number or barracks, with a fallback for unknown values.
 */
#include "data/arms.h"

#include <algorithm>

#include "data/lord.h"

std::int64_t TroopType::owned() const { return stock ? lord().*stock : 0; }

const TroopType& soldierArm(int job) {
  static constexpr TroopType none{"", "", ""};
  // Jobs start at 1, the array at 0: job 4 is index 3, and jobs 0 and 5 get `none`.
  return job >= 1 && job <= int(troopTypes.size()) ? troopTypes[std::size_t(job - 1)] : none;
}

const char* troopTypeName(int job) {
  const char* const name = soldierArm(job).name;
  return *name ? name : job == 0 ? "无" : "全兵种";
}

const TroopType& troopTypeOfBarracks(EBuildingType barracks) {
  const auto* type = std::ranges::find(troopTypes, barracks, &TroopType::barracks);
  // Other buildings get the first entry, infantry.
  return type == troopTypes.end() ? troopTypes.front() : *type;
}
