#pragma once
#include <cstdint>

std::int64_t priceOf(std::int64_t milliseconds);  // price in gold for skipping this waiting time
