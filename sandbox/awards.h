#pragma once
#include "protocol/core/awards.h"

inline std::vector<CLS_AwardItem> summed(const std::vector<CLS_AwardItem>& awards) {
  std::vector<CLS_AwardItem> sums;
  addUp(sums, awards);
  return sums;
}
