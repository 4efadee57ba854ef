#pragma once
// Stores each account's last order on the device, because the game needs it to recover a purchase that was paid but not
// delivered. An order is stored as its payload, a text that begins with the account's id.
#include <string>
#include <vector>

namespace openOrders {

std::vector<std::string> all();
void keep(const std::vector<std::string>& payloads);
void close(const std::string& payload);

}  // namespace openOrders
