#pragma once
// Adds awards to a list. If the list already contains the same kind of award, increases its amount.
#include <algorithm>
#include <tuple>
#include <vector>

#include "protocol/core/ItemRecords.h"

inline void addAwards(std::vector<CLS_AwardItem>& all, const std::vector<CLS_AwardItem>& more) {
  const auto kind = [](const CLS_AwardItem& award) { return std::tuple(award.Type, award.ConfigId, award.Level); };
  for (const auto& award : more)
    if (const auto same = std::ranges::find(all, kind(award), kind); same != all.end()) same->Count += award.Count;
    else all.push_back(award);
}
