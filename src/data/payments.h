#pragma once
// Payments for prices in gold. If the player has too little gold, ingots pay the rest.
#include <string>

#include "rules/prices.h"

rules::Payment paymentOf(std::int64_t price);
std::string paymentText(std::int64_t price);  // such as "30 gold", "2 ingots" or "30 gold and 2 ingots"
