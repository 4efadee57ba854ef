// Steps of a purchase, from the product list to a receipt that the publisher has accepted. If a step fails after the payment, the
// game can continue the purchase later.
#include <fmt/format.h>

#include <algorithm>

#include "data/lasting_keys.h"
#include "engine/engine.h"
#include "engine/preferences.h"
#include "sdk/KestoSDK.h"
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

// Returns the payload of a new order. It consists of the account's id and the time in ticks.
std::string KestoSDK::newPayload(std::string_view account) { return fmt::format("{}{:018}", account, DateTime::Now().Ticks); }

bool KestoSDK::isOf(std::string_view account, std::string_view payload) {
  constexpr std::size_t digitsOfTicks = 18;
  return payload.starts_with(account) && payload.size() == account.size() + digitsOfTicks;
}

// Returns this account's orders that the publisher hasn't accepted, without the current purchase.
std::vector<StoreOrder> KestoSDK::openOrders() const {
  auto orders = StoreOrders::all();
  std::erase_if(orders, [this](const StoreOrder& order) {
    const auto& purchase = order.purchase;
    return order.accepted || !isOf(m_UID, purchase.PayLoad) || isAwaited(purchase.PayLoad) ||
           purchase.StoreTypeText != storeText();
  });
  return orders;
}

bool KestoSDK::HasOpenOrder() const {
  // Google Play and the App Store report payments themselves, so their unpaid orders needn't be checked.
  return std::ranges::any_of(openOrders(),
                             [this](const auto& order) { return order.isPaid() || m_StoreType == StoreType::OneStore; });
}

std::string KestoSDK::GetRecentRandomDataWithUID() const { return preferences().getText(LastingKeys::recentOrder); }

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
  // The order knows its offer even if the product list can't be loaded.
  const auto orders = StoreOrders::all();
  const auto order = std::ranges::find(orders, receipt, [](const StoreOrder& each) { return each.purchase.Receipt; });
  const auto offer = order == orders.end() ? GetUniqueIDFromProduct(productID) : order->purchase.configID;
  const auto body = recordJson::write(PurchaseData{productID, receipt, m_UID, offer});
  services_.sendPlain({"POST", Services::payment, {storeText(), "orders"}, Services::WithToken, body}, success, fail);
}

// Sends the receipt of a paid order. An order without a buyer goes to the current lord, even if he logs out before the answer.
void KestoSDK::sendReceipt(StoreOrder order) {
  if (!StoreOrders::ensureBuyer(order)) return;  // the next search for open orders tries again
  const auto data = completed(order, !isAwaited(order.purchase.PayLoad));
  if (!settling_.insert(data.PayLoad).second) return;
  const auto accepted = [=, this] {
    settling_.erase(data.PayLoad);
    succeedPurchase(data);  // handlers/Purchase.cpp marks the order as accepted; only then may the store forget the payment
    confirmPayment(data);
  };
  const auto failed = [=, this](KestoErrorType type, int code, const std::string& message) {
    settling_.erase(data.PayLoad);
    if (type == ReceiptError) {
      refused(data);
      confirmPayment(data);
    }
    if (isAwaited(data.PayLoad)) failPurchase(type, code, message);
  };
  SendReceiptToKestoServer(data.ProductID, data.Receipt, accepted, failed);
}

// Tells the store that the payment is settled. The store then forgets it, so this function waits until the order has been saved
// or delivered.
Task<> KestoSDK::confirmPayment(PurchaseCompleteData data) {
  if (m_StoreType == StoreType::OneStore) co_return;
  const auto account = m_UID;
  while (StoreOrders::find(data.PayLoad) && !StoreOrders::areSaved()) co_await seconds(1);
  platform().store->confirm({data.ProductID, data.PurchaseID, data.Receipt, data.PayLoad, account});
}

KestoSDK::PurchaseCompleteData KestoSDK::completed(const StoreOrder& order, bool isNeedToHandle) {
  const auto& purchase = order.purchase;
  return {isNeedToHandle,      purchase.PayLoad, purchase.ProductID,    purchase.configID,
          purchase.PurchaseID, purchase.Receipt, purchase.StoreTypeText};
}

// --- one purchase -------------------------------------------------------------------------------------------------------

void KestoSDK::ShowPurchaseWindow(const std::string& productID, OnSuccessPurchaseComplete success, OnFail fail) {
  kestoLog("ShowPurchaseWindow called");
  if (purchase_) return callIfSet(fail, PurchaseError, 0, "another purchase is under way");
  purchase_ = {productID, std::move(success), std::move(fail)};
  purchase_->acceptedPayments = OfferSales::acceptedPayments(GetUniqueIDFromProduct(productID));
  // If the player pays after this timeout, the purchase is recovered later.
  engine().scheduler.after(*purchase_->timeout, paymentTimeout, [this] {
    packages_.starting = false;
    failPurchase(PurchaseError, 0, "the store doesn't answer");
  });
  InitPurchaseModule();
}

bool KestoSDK::isAwaited(std::string_view payload) const { return purchase_ && purchase_->payload == payload; }

void KestoSDK::succeedPurchase(const PurchaseCompleteData& data) {
  kestoLog("SendPurchaseProductToKestoServer Success");
  if (!isAwaited(data.PayLoad)) return recovered(data);
  const auto ended = std::exchange(purchase_, {});
  callIfSet(ended->success, data);
}

void KestoSDK::failPurchase(KestoErrorType type, int code, const std::string& message) {
  kestoLog("SendPurchaseProductToKestoServer error : " + message);
  oneStore_.IsLoginProgress = false;
  if (const auto ended = std::exchange(purchase_, {})) callIfSet(ended->fail, type, code, message);
}

// Connects to the app store. When the store is ready, beginPayment() is called.
void KestoSDK::InitPurchaseModule() {
  if (!std::exchange(listensToStores_, true)) {
    listenToPackages();
    listenToOneStore();
  }
  m_StoreType == StoreType::OneStore ? startOneStore() : startPackages();
}

// Returns why the payment window of the current purchase mustn't open, or "" if it may open. Call it after each wait, because the
// result can change meanwhile.
std::string KestoSDK::reasonNotToPay() const {
  if (!purchase_->buyer.isCurrent()) return "the buyer has logged out";
  const auto isSame = [this](const StoreOrder& order) {
    return order.isPaid() && order.purchase.ProductID == purchase_->productID && order.buyer.isCurrent();
  };
  const auto accepted = OfferSales::acceptedPayments(GetUniqueIDFromProduct(purchase_->productID));
  return accepted > purchase_->acceptedPayments || std::ranges::any_of(openOrders(), isSame) ? alreadyPaid : "";
}

void KestoSDK::beginPayment() {
  oneStore_.IsLoginProgress = false;
  if (!purchase_ || !purchase_->payload.empty()) return;
  if (const auto reason = reasonNotToPay(); !reason.empty()) return failPurchase(PurchaseError, 0, reason);
  kestoLog("InitPurchaseModule success after call");
  purchase_->payload = newPayload(m_UID);
  preferences().setText(LastingKeys::recentOrder, purchase_->payload);
  preferences().save();  // saves immediately, because the game may be closed while the store's window is open
  if (!StoreOrders::trySave({.purchase = {.PayLoad = purchase_->payload,
                                          .ProductID = purchase_->productID,
                                          .configID = GetUniqueIDFromProduct(purchase_->productID),
                                          .StoreTypeText = storeText()},
                             .buyer = purchase_->buyer}))
    return failPurchase(PurchaseError, 0, storageFull);
  m_StoreType == StoreType::OneStore ? BuyProductWithOnestoreIAP() : BuyProductID();
}
