/*
 * Keeps two separate lists in the preferences: the payloads of open orders, joined by "|", and a
 * JSON array of buyers. Closing an order removes only its payload, so buyerOf() can still find the
 * lord until newer orders push his entry out.
 */
#include "sdk/open_orders.h"

#include <fmt/format.h>
#include <fmt/ranges.h>

#include <nlohmann/json.hpp>

#include "data/lasting_keys.h"
#include "engine/preferences.h"
#include "engine/split.h"

namespace {

// Returns the buyers of the latest orders, oldest first.
nlohmann::json storedBuyers() {
  // With exceptions turned off, unreadable text gives a discarded value, which isn't an array and
  // so counts as no buyers.
  const auto stored = nlohmann::json::parse(preferences().getText(LastingKeys::orderBuyers), nullptr, false);
  return stored.is_array() ? stored : nlohmann::json::array();
}

}  // namespace

std::vector<std::string> openOrders::all() {
  const auto stored = preferences().getText(LastingKeys::orders);
  // The payloads "a" and "b" are stored as "a|b", so a payload must not contain "|".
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
  // Nothing is written if the payload wasn't stored.
  if (std::erase(payloads, payload)) keep(payloads);
}

void openOrders::addBuyer(const std::string& payload, const LordId& buyer) {
  constexpr std::size_t most = 20;
  auto buyers = storedBuyers();
  nlohmann::json order = buyer;
  // The payload joins the buyer's own fields in one object, which buyerOf() reads back as a
  // LordId.
  order["payload"] = payload;
  buyers.push_back(std::move(order));
  // The 21st entry pushes out the first, which is the oldest.
  if (buyers.size() > most) buyers.erase(0);
  preferences().setText(LastingKeys::orderBuyers, buyers.dump());
  preferences().save();
}

LordId openOrders::buyerOf(const std::string& payload) {
  for (const auto& order : storedBuyers())
    if (order.value("payload", "") == payload) return order.get<LordId>();
  return LordId::current();
}
