#pragma once
// Stores each account's last order on the device, because the game needs it to recover a purchase that was paid but not
// delivered. An order is stored as its payload, a text that begins with the account's id. The payload doesn't name the lord, so
// the buyers of the latest orders are stored separately.
#include <string>
#include <vector>

#include "data/LordId.h"

namespace openOrders {

std::vector<std::string> all();
void keep(const std::vector<std::string>& payloads);
void close(const std::string& payload);

void addBuyer(const std::string& payload, const LordId& buyer);
// Returns the lord who has ordered this purchase. If he isn't stored, for example by an older version, returns the current lord.
LordId buyerOf(const std::string& payload);

}  // namespace openOrders
