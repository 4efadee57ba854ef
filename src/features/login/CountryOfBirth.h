#pragma once
// How full the three countries are. Each is made of states, and a state takes only so many lords.
#include <array>
#include <cstdint>
#include <vector>

#include "protocol/core/Login.h"

class CountryOfBirth {
public:
  static constexpr int count = 3;  // ids 1 to 3

  explicit CountryOfBirth(const std::vector<CLS_LoginStateInfo>& states);

  bool full(int countryId) const { return full_[std::size_t(countryId - 1)]; }
  bool drawClosed() const { return drawClosed_; }  // the server draws no country now

private:
  std::array<bool, count> full_;
  bool drawClosed_;
};
