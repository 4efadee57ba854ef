/*
 * Keeps store orders on the device until they are removed, and tracks which offers are being paid
 * or were delivered. Orders form one JSON array in protectedStore(); each change loads the whole
 * array, alters it and writes it back. write() also tells listeners that offers have changed.
 * OfferSales combines these stored orders with the account's state in memory to tell whether an
 * offer is under way.
 */
#include "data/pending_purchases.h"

#include <fmt/ranges.h>

#include <algorithm>
#include <map>
#include <nlohmann/json.hpp>
#include <set>
#include <string>

#include "data/account.h"
#include "data/lasting_keys.h"
#include "data/tables/offers.h"
#include "engine/fields.h"
#include "engine/protected_store.h"
#include "engine/saving.h"
#include "engine/split.h"

namespace {

using nlohmann::json;

// With `false` as the last argument, the parser reports bad text through its result instead of
// throwing. Missing or unreadable data thus counts as an empty list.
json load() {
  const auto stored = json::parse(protectedStore().get(LastingKeys::orders), nullptr, false);
  return stored.is_array() ? stored : json::array();
}

void write(const json& all) {
  if (all.empty()) protectedStore().remove(LastingKeys::orders);
  else protectedStore().set(LastingKeys::orders, all.dump());
  files::finishWriting();  // waits until the file is written, so that no paid purchase is lost
  notifyChanged<OffersChanged>();
}

// An id may be a payload or a purchase id. An empty id must match nothing: unpaid orders have an
// empty PurchaseID, so saving one would otherwise delete all the others.
json without(json all, std::string_view id) {
  if (!id.empty())
    std::erase_if(all.get_ref<json::array_t&>(),
                  [id](const json& order) { return order.value("PayLoad", "") == id || order.value("PurchaseID", "") == id; });
  return all;
}

struct Offers {
  // 0 until setPaying() is called.
  int paying = 0;
  std::set<int> delivered;
};

// Number of accepted payments for each offer. Isn't cleared at logout, because a purchase may continue if its buyer returns.
std::map<std::string, int> accepted;

}  // namespace

// Returns the orders of all lords on this device. The buyer's fields lie in the same JSON object
// as those of the purchase, and a missing purchase field keeps its default value.
std::vector<StoreOrder> StoreOrders::all() {
  std::vector<StoreOrder> orders;
  for (const auto& stored : load()) {
    auto& order = orders.emplace_back(StoreOrder{.buyer = stored.get<LordId>(),
                                                 .accepted = stored.value("accepted", false),
                                                 .mayBeDelivered = stored.value("mayBeDelivered", false)});
    fields::eachNamed(order.purchase, [&](std::string_view name, auto& field) { field = stored.value(name, field); });
  }
  return orders;
}

// Leaves out orders of other lords, so that the current one can't claim them.
std::vector<StoreOrder> StoreOrders::paid() {
  auto orders = all();
  std::erase_if(orders, [](const StoreOrder& order) { return !order.isPaid() || !order.buyer.isCurrent(); });
  return orders;
}

std::optional<StoreOrder> StoreOrders::find(std::string_view payload) {
  for (const auto& order : all())
    if (!payload.empty() && order.purchase.PayLoad == payload) return order;
  return std::nullopt;
}

// Replaces an order with the same payload or purchase id and puts the new version at the end. The
// front therefore holds the order that was saved longest ago. If there are 21 unpaid orders, the
// first of them is dropped; paid orders don't count and aren't dropped.
void StoreOrders::save(const StoreOrder& order) {
  constexpr int mostUnpaid = 20;  // the store doesn't always report that the player hasn't paid
  auto all = without(without(load(), order.purchase.PayLoad), order.purchase.PurchaseID);
  json stored = order.buyer;
  stored["accepted"] = order.accepted;
  stored["mayBeDelivered"] = order.mayBeDelivered;
  fields::eachNamed(order.purchase, [&](std::string_view name, const auto& field) { stored[name] = field; });
  all.push_back(std::move(stored));
  const auto isUnpaid = [](const json& one) { return one.value("PurchaseID", "").empty(); };
  if (std::ranges::count_if(all, isUnpaid) > mostUnpaid) all.erase(std::ranges::find_if(all, isUnpaid));
  write(all);
}

// Checks the file after saving. If the file differs from memory, the previous list is written
// back, so that a failed save doesn't leave the new order in memory.
bool StoreOrders::trySave(const StoreOrder& order) {
  const auto before = load();
  save(order);
  if (areSaved()) return true;
  write(before);
  return false;
}

bool StoreOrders::areSaved() {
  return ProtectedStore().get(LastingKeys::orders) == protectedStore().get(LastingKeys::orders);  // the first one reads the file
}

void StoreOrders::remove(std::string_view id) {
  const auto all = load(), others = without(all, id);
  // Writes only if an order was removed, which avoids needless file access and notifications.
  if (others.size() != all.size()) write(others);
}

// An account of 0 means that the buyer isn't known yet. Such an order is assigned to the current
// lord, if there is one. The result is false only if saving fails.
bool StoreOrders::ensureBuyer(StoreOrder& order) {
  if (order.buyer.account != 0 || LordId::current().account == 0) return true;
  order.buyer = LordId::current();
  return trySave(order);
}

// The newest ids come first, so cutting the list to 40 entries forgets the oldest orders and keeps
// the last 20.
void StoreOrders::rememberDelivered(const CLS_PurchaseData& purchase) {
  constexpr std::size_t most = 40;  // two ids for each order
  const auto before = protectedStore().get(LastingKeys::deliveredOrder);
  auto ids = split(before, '\n');
  ids.insert(ids.begin(), {purchase.PayLoad, purchase.PurchaseID});
  ids.resize(std::min(ids.size(), most));
  protectedStore().set(LastingKeys::deliveredOrder, fmt::format("{}", fmt::join(ids, "\n")));
}

// The list can contain empty ids, because both ids are stored as they are. An empty id must
// therefore not count as delivered.
bool StoreOrders::isDelivered(std::string_view id) {
  const auto ids = protectedStore().get(LastingKeys::deliveredOrder);
  return !id.empty() && std::ranges::count(split(ids, '\n'), id) > 0;
}

// Covers the phases of a purchase: being paid, paid but still stored, and delivered. The offer's
// number is converted to text because configID is a string.
bool OfferSales::isUnderWay(int offer) {
  const auto& offers = account<Offers>();
  return offers.paying == offer || offers.delivered.contains(offer) ||
         std::ranges::count(StoreOrders::paid(), std::to_string(offer),
                            [](const StoreOrder& order) { return order.purchase.configID; }) > 0;
}

void OfferSales::setPaying(int offer) {
  account<Offers>().paying = offer;
  notifyChanged<OffersChanged>();
}

void OfferSales::markDelivered(int offer) {
  account<Offers>().delivered.insert(offer);
  notifyChanged<OffersChanged>();
}

// Makes delivered offers of this type available again. Offers whose row no longer exists are
// cleared too, whatever the type.
void OfferSales::markRefreshed(ERechargeType type) {
  const auto refreshed = std::erase_if(account<Offers>().delivered, [type](int offer) {
    const auto* row = ConfigUtil::mConfigRechargeData[offer];
    return !row || ERechargeType(row->RechargeType) == type;
  });
  if (refreshed > 0) notifyChanged<OffersChanged>();
}

// Asking for an unknown offer adds an entry with 0.
int OfferSales::acceptedPayments(const std::string& offer) { return accepted[offer]; }
void OfferSales::countAcceptedPayment(const std::string& offer) { ++accepted[offer]; }
