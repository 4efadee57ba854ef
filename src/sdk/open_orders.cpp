#include "sdk/open_orders.h"

#include <fmt/format.h>
#include <fmt/ranges.h>

#include "data/lasting_keys.h"
#include "engine/preferences.h"
#include "engine/split.h"

std::vector<std::string> openOrders::all() {
  const auto stored = preferences().getText(LastingKeys::orders);
  const auto payloads = split(stored, '|');
  return {payloads.begin(), payloads.end()};
}

void openOrders::keep(const std::vector<std::string>& payloads) {
  if (payloads.empty()) preferences().remove(LastingKeys::orders);
  else preferences().setText(LastingKeys::orders, fmt::format("{}", fmt::join(payloads, "|")));
  preferences().save();  // saves immediately, because the game may be closed while the store's window is open
}

void openOrders::close(const std::string& payload) {
  auto payloads = all();
  if (std::erase(payloads, payload)) keep(payloads);
}
