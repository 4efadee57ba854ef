#pragma once
#include <cstdint>

std::int64_t priceOf(std::int64_t milliseconds);  // gold price to skip this time
