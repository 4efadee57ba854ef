#pragma once
#include "work.h"

// Gold, to have it done at once.
std::int64_t priceOf(const Work& work);
