/*
 * Keeps one share per member. give() replaces a single share, and setGold() passes all percentages
 * through give() again, so that the amounts fit the new gold.
 */
#include "features/clan/SalaryAllotment.h"

#include <limits>

void SalaryAllotment::setGold(std::int64_t gold) {
  gold_ = gold;
  for (const auto& [member, share] : std::exchange(shares_, {})) give(member, share.percent);
}

void SalaryAllotment::give(std::int64_t member, int percent) {
  // The old share must go first, so that gold() below counts only the others.
  shares_.erase(member);
  const int left = leftFor(member);
  percent = std::clamp(percent, 0, left);
  if (percent == 0) return;
  // With 1050 gold, 7 % gives 10 * 7 + 50 * 7 / 100 = 73. Whoever takes the whole remaining
  // percentage gets all gold not yet given.
  const auto amount = percent == left ? gold_ - gold() : gold_ / 100 * percent + gold_ % 100 * percent / 100;
  shares_[member] = {percent, std::int32_t(std::clamp<std::int64_t>(amount, 0, std::numeric_limits<std::int32_t>::max()))};
}

int SalaryAllotment::percent() const {
  int sum = 0;
  for (const auto& [member, share] : shares_) sum += share.percent;
  return sum;
}

std::int64_t SalaryAllotment::gold() const {
  std::int64_t sum = 0;
  for (const auto& [member, share] : shares_) sum += share.gold;
  return sum;
}
