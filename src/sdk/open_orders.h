#pragma once
// Stores open orders on the device: purchases that the player has begun and that may not be delivered yet. An order is stored as
// its payload, a text that begins with the account's id. The list contains one order per account. The account that was added last
// comes first.
#include <string>
#include <vector>

namespace openOrders {

std::vector<std::string> all();
void keep(const std::vector<std::string>& payloads);
void close(const std::string& payload);

}  // namespace openOrders
