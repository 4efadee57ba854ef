#pragma once
// Finds out which of the three countries are full. Each country consists of states, and a state only accepts a limited
// number of lords.
#include <array>
#include <cstdint>
#include <vector>

#include "protocol/core/Login.h"

class CountryOfBirth {
public:
  static constexpr int count = 3;  // ids 1 to 3

  explicit CountryOfBirth(const std::vector<CLS_LoginStateInfo>& states);

  bool full(int countryId) const { return full_[std::size_t(countryId - 1)]; }
  bool drawClosed() const { return drawClosed_; }  // the server can't choose a country at random now

private:
  std::array<bool, count> full_;
  bool drawClosed_;
};
