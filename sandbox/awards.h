/*
 * Merges awards through addAwards into a new list; the input stays unchanged.
 */
#pragma once
#include "protocol/core/awards.h"

inline std::vector<CLS_AwardItem> summed(const std::vector<CLS_AwardItem>& awards) {
  std::vector<CLS_AwardItem> sums;
  addAwards(sums, awards);
  return sums;
}
