#pragma once
// Determines which of the three countries are full. A country consists of several regions of the map, called states, and each
// state accepts a limited number of players. A country is full when all its states are full.
#include <array>
#include <cstdint>
#include <vector>

#include "protocol/core/Login.h"

class CountryOfBirth {
public:
  static constexpr int count = 3;  // the countries' ids are 1 to 3

  explicit CountryOfBirth(const std::vector<CLS_LoginStateInfo>& states);

  bool full(int countryId) const { return full_[std::size_t(countryId - 1)]; }
  // Returns true if the server can't pick a random country now. The player must then choose one himself.
  bool drawClosed() const { return drawClosed_; }

private:
  std::array<bool, count> full_;
  bool drawClosed_;
};
