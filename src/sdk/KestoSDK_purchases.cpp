// Steps of a purchase, from the product list to a receipt that the publisher has accepted. If a step fails after the payment, the
// game can continue the purchase later.
#include <fmt/format.h>

#include <algorithm>

#include "engine/engine.h"
#include "sdk/KestoSDK.h"
#include "sdk/open_orders.h"
#include "sdk/platform/PlatformServices.h"
#include "sdk/record_json.h"

namespace {

using enum KestoErrorType;
constexpr double paymentTimeout = 120;  // in seconds
using Services = KestoServices;

struct PurchaseData {
  std::string productID, receipt, uid, uniqueID;
};

}  // namespace

// Returns true if the payload belongs to this account. A payload consists of the account's id and the time in ticks.
bool KestoSDK::isOwn(std::string_view payload) const {
  constexpr std::size_t digitsOfTicks = 18;
  return payload.starts_with(m_UID) && payload.size() == m_UID.size() + digitsOfTicks;
}

// Returns true if this account has made the purchase. If the purchase contains neither an account nor a payload, returns true if
// the last entry in the list of open orders belongs to this account, or if the list is empty.
bool KestoSDK::isOwn(const PurchasePackage::Purchase& paid) const {
  if (!paid.account.empty()) return paid.account == m_UID;
  if (!paid.payload.empty()) return isOwn(paid.payload);
  const auto payloads = openOrders::all();
  return payloads.empty() || isOwn(payloads.back());
}

bool KestoSDK::HasOpenOrder() const {
  return std::ranges::any_of(openOrders::all(), [this](const auto& payload) { return isOwn(payload); });
}

std::string KestoSDK::GetRecentRandomDataWithUID() const {
  for (const auto& payload : openOrders::all())
    if (isOwn(payload)) return payload;
  return isOwn(m_RecentRandomDataWithUID) ? m_RecentRandomDataWithUID : "";
}

LordId KestoSDK::buyerOf(const std::string& payload) const {
  return openOrders::buyerOf(payload.empty() ? GetRecentRandomDataWithUID() : payload);
}

// --- requests to the publisher ------------------------------------------------------------------------------------------

void KestoSDK::GetPurchaseProducts(std::function<void(const std::vector<PurchaseProductData>&)> success, OnFail fail) {
  kestoLog("GetPurchaseProducts : store : " + storeText());
  const auto listed = [this, success](const recordJson::Json& result) {
    m_ProductDataList.clear();
    if (result.is_array())
      for (const auto& product : result) m_ProductDataList.push_back(recordJson::read<PurchaseProductData>(product));
    callIfSet(success, m_ProductDataList);
  };
  services_.send({"GET", Services::payment, {storeText(), "products"}}, listed, fail);
}

std::string KestoSDK::GetUniqueIDFromProduct(const std::string& productID, std::string otherwise) const {
  const auto product = std::ranges::find(m_ProductDataList, productID, &PurchaseProductData::productID);
  return product == m_ProductDataList.end() ? otherwise : product->uniqueID;
}

void KestoSDK::SendReceiptToKestoServer(const std::string& productID, const std::string& receipt, OnSuccessVoid success,
                                        OnFail fail) {
  kestoLog("SendPurchaseProductToKestoServer : store : " + storeText());
  const auto body = recordJson::write(PurchaseData{productID, receipt, m_UID, GetUniqueIDFromProduct(productID)});
  services_.sendPlain({"POST", Services::payment, {storeText(), "orders"}, Services::WithToken, body}, success, fail);
}

void KestoSDK::sendReceipt(PurchaseCompleteData data, OnSuccessPurchaseComplete accepted, OnFail fail) {
  data.UniqueID = GetUniqueIDFromProduct(data.ProductID);
  data.StoreTypeText = storeText();
  SendReceiptToKestoServer(data.ProductID, data.Receipt, [data, accepted] { accepted(data); }, fail);
}

// --- one purchase -------------------------------------------------------------------------------------------------------

void KestoSDK::ShowPurchaseWindow(const std::string& productID, OnSuccessPurchaseComplete success, OnFail fail) {
  kestoLog("ShowPurchaseWindow called");
  if (purchase_) return callIfSet(fail, PurchaseError, 0, "another purchase is under way");
  purchase_ = {productID, std::move(success), std::move(fail)};
  // If the player pays after this timeout, the purchase is recovered later.
  engine().scheduler.after(*purchase_->timeout, paymentTimeout, [this] {
    packages_.starting = false;
    failPurchase(PurchaseError, 0, "the store doesn't answer");
  });
  if (m_StoreType != StoreType::OneStore || !HasOpenOrder()) return InitPurchaseModule();

  // Checks the account's open order first, because it may have been paid, and the new order would replace it in the list.
  if (recovered.empty()) return failPurchase(PurchaseError, 0, "an earlier order is open: CheckRecentOrderState comes first");
  const auto settled = [this](const PurchaseCompleteData& earlier) {
    const bool paid =
        earlier.IsNeedToHandle && purchase_ && purchase_->productID == earlier.ProductID && buyerOf(earlier.PayLoad).isCurrent();
    if (paid) return succeedPurchase(earlier);
    if (earlier.IsNeedToHandle) recovered(earlier);
    InitPurchaseModule();
  };
  recoverOrder(settled, failingPurchase());
}

void KestoSDK::succeedPurchase(const PurchaseCompleteData& data) {
  kestoLog("SendPurchaseProductToKestoServer Success");
  if (const auto ended = std::exchange(purchase_, {})) callIfSet(ended->success, data);
  else recovered(data);
}

void KestoSDK::failPurchase(KestoErrorType type, int code, const std::string& message) {
  kestoLog("SendPurchaseProductToKestoServer error : " + message);
  oneStore_.IsLoginProgress = false;
  if (const auto ended = std::exchange(purchase_, {})) callIfSet(ended->fail, type, code, message);
}

KestoSDK::OnFail KestoSDK::failingPurchase() { return std::bind_front(&KestoSDK::failPurchase, this); }

// Connects to the app store. When the store is ready, beginPayment() is called.
void KestoSDK::InitPurchaseModule() {
  if (!std::exchange(listensToStores_, true)) {
    listenToPackages();
    listenToOneStore();
  }
  m_StoreType == StoreType::OneStore ? startOneStore() : startPackages();
}

void KestoSDK::beginPayment() {
  oneStore_.IsLoginProgress = false;
  if (!purchase_ || !purchase_->payload.empty()) return;
  kestoLog("InitPurchaseModule success after call");
  purchase_->payload = m_RecentRandomDataWithUID = fmt::format("{}{:018}", m_UID, DateTime::Now().Ticks);
  auto payloads = openOrders::all();
  const auto own = std::ranges::find_if(payloads, [this](const auto& payload) { return isOwn(payload); });
  if (own == payloads.end()) payloads.insert(payloads.begin(), purchase_->payload);
  else *own = purchase_->payload;
  openOrders::addBuyer(purchase_->payload, purchase_->buyer);
  openOrders::keep(payloads);
  m_StoreType == StoreType::OneStore ? BuyProductWithOnestoreIAP() : BuyProductID();
}
