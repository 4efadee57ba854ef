#include "data/pending_purchases.h"

#include <algorithm>
#include <nlohmann/json.hpp>
#include <set>
#include <string>

#include "data/account.h"
#include "data/lasting_keys.h"
#include "data/tables/offers.h"
#include "engine/fields.h"
#include "engine/protected_store.h"
#include "engine/saving.h"

namespace {

using nlohmann::json;

json load() {
  const auto stored = json::parse(protectedStore().get(LastingKeys::paidPurchases), nullptr, false);
  return stored.is_array() ? stored : json::array();
}

void save(const json& all) {
  if (all.empty()) protectedStore().remove(LastingKeys::paidPurchases);
  else protectedStore().set(LastingKeys::paidPurchases, all.dump());
  files::finishWriting();  // waits until the file is written, so that no paid purchase is lost
  notifyChanged<OffersChanged>();
}

json without(json all, std::string_view purchaseId) {
  std::erase_if(all.get_ref<json::array_t&>(), [&](const json& one) { return one.value("PurchaseID", "") == purchaseId; });
  return all;
}

struct Offers {
  int paying = 0;
  std::set<int> delivered;
};

}  // namespace

std::vector<CLS_PurchaseData> PaidPurchases::ofPlayer() {
  std::vector<CLS_PurchaseData> purchases;
  for (const auto& stored : load()) {
    if (!stored.get<LordId>().isCurrent()) continue;
    fields::eachNamed(purchases.emplace_back(), [&](std::string_view name, auto& field) { field = stored.value(name, field); });
  }
  return purchases;
}

void PaidPurchases::add(const CLS_PurchaseData& purchase, const LordId& buyer) {
  auto all = without(load(), purchase.PurchaseID);
  json stored = buyer;
  fields::eachNamed(purchase, [&](std::string_view name, const auto& field) { stored[name] = field; });
  all.push_back(std::move(stored));
  save(all);
}

void PaidPurchases::remove(std::string_view purchaseId) {
  const auto all = load(), others = without(all, purchaseId);
  if (others.size() != all.size()) save(others);
}

bool OfferSales::isUnderWay(int offer) {
  const auto& offers = account<Offers>();
  return offers.paying == offer || offers.delivered.contains(offer) ||
         std::ranges::count(PaidPurchases::ofPlayer(), std::to_string(offer), &CLS_PurchaseData::configID) > 0;
}

void OfferSales::setPaying(int offer) {
  account<Offers>().paying = offer;
  notifyChanged<OffersChanged>();
}

void OfferSales::markDelivered(int offer) {
  account<Offers>().delivered.insert(offer);
  notifyChanged<OffersChanged>();
}

void OfferSales::markRefreshed(ERechargeType type) {
  const auto refreshed = std::erase_if(account<Offers>().delivered, [type](int offer) {
    const auto* row = ConfigUtil::mConfigRechargeData[offer];
    return !row || ERechargeType(row->RechargeType) == type;
  });
  if (refreshed > 0) notifyChanged<OffersChanged>();
}
