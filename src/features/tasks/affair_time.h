#pragma once
// How long generals are still away on an affair.
#include <algorithm>
#include <cmath>

#include "data/server_clock.h"
#include "protocol/world/Affairs.h"

inline double secondsLeft(const CLS_Affairs& affair) {
  return std::max((affair.EndTime - UIDataManager::ServerDateTime()).TotalSeconds(), 0.0);
}
