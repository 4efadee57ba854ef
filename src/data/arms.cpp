#include "data/arms.h"

#include <algorithm>

#include "data/lord.h"

std::int64_t SoldierArm::owned() const { return stock ? lord().*stock : 0; }

const SoldierArm& soldierArm(int job) {
  static constexpr SoldierArm none{"", "", ""};
  return job >= 1 && job <= int(soldierArms.size()) ? soldierArms[std::size_t(job - 1)] : none;
}

const char* armName(int job) {
  const char* const name = soldierArm(job).name;
  return *name ? name : job == 0 ? "无" : "全兵种";
}

const SoldierArm& armOfBarracks(EBuildingType barracks) {
  const auto* arm = std::ranges::find(soldierArms, barracks, &SoldierArm::barracks);
  return arm == soldierArms.end() ? soldierArms.front() : *arm;
}
