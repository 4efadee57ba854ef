#pragma once
// Many awards as the player is told of them: each kind once, with all there is of it.
#include <algorithm>
#include <vector>

#include "protocol/core/ItemRecords.h"

inline std::vector<CLS_AwardItem> summed(const std::vector<CLS_AwardItem>& awards) {
  std::vector<CLS_AwardItem> sums;
  for (const auto& award : awards) {
    const auto same = [&](const CLS_AwardItem& sum) { return sum.Type == award.Type && sum.ConfigId == award.ConfigId; };
    const auto sum = std::ranges::find_if(sums, same);
    if (sum == sums.end()) sums.push_back(award);
    else sum->Count += award.Count;
  }
  return sums;
}
