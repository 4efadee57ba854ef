#pragma once
// What is priced in gold, as the player pays it: ingots make up for what he lacks.
#include <string>

#include "rules/prices.h"

rules::Payment paymentOf(std::int64_t price);
std::string paymentText(std::int64_t price);  // "30 gold", "2 ingots", "30 gold and 2 ingots"
