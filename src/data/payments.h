#pragma once
// Calculates how the player pays a price in gold. If he has too little gold, he pays the rest with ingots.
#include <string>

#include "rules/prices.h"

rules::Payment paymentOf(std::int64_t price);
std::string paymentText(std::int64_t price);  // such as "30 gold", "2 ingots" or "30 gold and 2 ingots"
