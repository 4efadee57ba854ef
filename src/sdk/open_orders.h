#pragma once
// Stores open orders on the device: purchases that the player has begun and that may still have to be delivered. An order is
// stored as its payload, a text that begins with the account's id. Each account has at most one order. New accounts come first.
#include <string>
#include <vector>

namespace openOrders {

std::vector<std::string> all();
void keep(const std::vector<std::string>& payloads);
void close(const std::string& payload);

}  // namespace openOrders
