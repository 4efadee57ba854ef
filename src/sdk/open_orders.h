#pragma once
// Stores the payloads of open orders on the device. There is at most one for each account; payloads of new accounts come first.
#include <string>
#include <vector>

namespace openOrders {

std::vector<std::string> all();
void keep(const std::vector<std::string>& payloads);
void close(const std::string& payload);

}  // namespace openOrders
