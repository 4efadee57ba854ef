#pragma once
#include <cstdint>

std::int64_t priceOf(std::int64_t milliseconds);  // in gold, to skip them
