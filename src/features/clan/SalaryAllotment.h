#pragma once
// The clan's gold, shared out in whole percent. Who completes the hundred gets what the others' rounding has left.
#include <cstdint>

#include "engine/ordered_map.h"

class SalaryAllotment {
public:
  struct Share {
    int percent = 0;
    std::int32_t gold = 0;
  };

  void setGold(std::int64_t gold);              // the shares stay
  void give(std::int64_t member, int percent);  // no more than is left for him
  int leftFor(std::int64_t member) const { return 100 - percent() + of(member).percent; }
  Share of(std::int64_t member) const { return shares_.get(member); }
  int percent() const;
  std::int64_t gold() const;  // that is allotted

private:
  std::int64_t gold_ = 0;
  OrderedMap<std::int64_t, Share> shares_;
};
