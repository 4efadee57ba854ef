/*
 * Finds wall parts by node name and takes damage off a camp's HP.
 */
#include "battle/control/CitadelData.h"

#include <algorithm>

const BuildPointInfo* CitadelData::GetBuildInfo(std::string_view key) const {
  const auto found =
      std::ranges::find_if(Door, [&](const BuildPointInfo& point) { return point.build && point.build->name == key; });
  return found == Door.end() ? nullptr : &*found;
}

int CitadelData::ReduceHP(int num) {
  // Counts the whole hit: 30 damage at 10 HP adds 30 here, but HP stops at 0.
  Consume += num;
  return mCurrentHP = std::max(mCurrentHP - num, 0);
}
