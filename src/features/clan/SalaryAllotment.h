#pragma once
// Divides the clan's gold among the members. Each share is a whole number of percent. The share that brings the total to 100 %
// also gets the gold that is left over from rounding.
#include <cstdint>

#include "engine/ordered_map.h"

class SalaryAllotment {
public:
  struct Share {
    int percent = 0;
    std::int32_t gold = 0;
  };

  void setGold(std::int64_t gold);              // sets the amount to divide, and keeps the percentages
  void give(std::int64_t member, int percent);  // `percent` is limited to leftFor(member)
  int leftFor(std::int64_t member) const { return 100 - percent() + of(member).percent; }
  Share of(std::int64_t member) const { return shares_.get(member); }
  int percent() const;
  std::int64_t gold() const;  // total of all shares

private:
  std::int64_t gold_ = 0;
  OrderedMap<std::int64_t, Share> shares_;
};
