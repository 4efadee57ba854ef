#pragma once
// Calculates how much time generals save on military affairs (tasks on which the player sends generals).
#include <algorithm>
#include <cstddef>
#include <vector>

#include "data/EGlobalId.h"
#include "data/tables/warriors.h"
#include "protocol/core/WarriorRecords.h"

namespace rules {

// Returns by how many seconds one general shortens a task (a military affair). `listOf` returns the values of a game setting,
// such as one factor for each number of stars. If there are too few values, the last one is used.
template <class ListOf>
int secondsSaved(const CLS_WarriorInfo& general, const ConfigWarrior& kind, const ConfigWarriorIntensify* training,
                 bool hasPreferredTroopType, ListOf listOf) {
  using enum EGlobalId;
  const auto factor = [&](EGlobalId id, int level = 0) {
    const std::vector<float> all = listOf(id);
    return all.empty() ? 1 : all[std::size_t(std::clamp(level, 0, int(all.size()) - 1))];
  };
  return int(factor(军务单武将初始减少时间) * (hasPreferredTroopType ? factor(军务职业加成系数) : 1) *
             factor(军务星级加成系数, general.Satr - 1) * factor(军务觉醒加成系数, training ? training->ClassNum : 0) *
             factor(军务品质加成系数, kind.Quality - 1) * factor(军务进阶加成系数, general.AdvanceLv));
}

}  // namespace rules
