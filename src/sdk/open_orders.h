#pragma once
// Stores open orders on the device. An order is stored as its payload, a text that contains the account's id. There is at most
// one order for each account. Orders of new accounts come first.
#include <string>
#include <vector>

namespace openOrders {

std::vector<std::string> all();
void keep(const std::vector<std::string>& payloads);
void close(const std::string& payload);

}  // namespace openOrders
