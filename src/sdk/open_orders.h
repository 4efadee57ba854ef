#pragma once
// The payloads of open orders, kept on the device: one at most for each account, those of new accounts first.
#include <string>
#include <vector>

namespace openOrders {

std::vector<std::string> all();
void keep(const std::vector<std::string>& payloads);
void close(const std::string& payload);

}  // namespace openOrders
