// Purchases in the app store ONE store. The game registers an order with the publisher before the player pays. If the result of
// the payment gets lost, the game requests the order's state from the publisher.

#include "engine/device.h"
#include "sdk/KestoSDK.h"
#include "sdk/platform/PlatformServices.h"
#include "sdk/record_json.h"

using enum KestoErrorType;

namespace {

using Services = KestoServices;

struct PreOrderData {
  std::string payload, productID, uid, uniqueID;
};
struct GetPreOrderDataInternal {
  std::string preOrderStatus, productID, uniqueID;
};
struct PutPreOrderDataInternal {
  std::string purchaseID, receipt;
};
constexpr int withReceipt = Services::WithToken | Services::SecretAnswer;  // such answers contain receipts, so they aren't logged

}  // namespace

void KestoSDK::startOneStore() {
  if (oneStore_.IsLoginProgress) return;  // the payment begins when earlier purchases are marked as used
  if (oneStore_.IsOnestoreIAPInitialized && !std::exchange(oneStore_.mustSearch, false)) return beginPayment();
  oneStore_.IsLoginProgress = true;
  auto& one = *platform().oneStore;
  oneStore_.IsOnestoreIAPInitialized ? one.login() : one.connectService(device().call("OneStorePublicKey"));
}

// Returns the order of a payment. Creates it if it isn't on the device: the player may have reinstalled the game, or the store
// may have reported the payment as cancelled, or still list it after the delivery.
StoreOrder KestoSDK::findOrCreateOrder(const OneStorePlugin::Purchase& paid) const {
  const auto& payload = paid.developerPayload;
  if (const auto known = StoreOrders::find(payload)) return *known;
  UIDataManager::CheckRecentOrderState(5);  // delivers the purchase if necessary
  return {.purchase = {.PayLoad = payload,
                       .ProductID = paid.productId,
                       .configID = GetUniqueIDFromProduct(paid.productId, ""),
                       .StoreTypeText = storeText()},
          .buyer = isOf(m_UID, payload) ? LordId::current() : LordId(),
          .mayBeDelivered = true};
}

void KestoSDK::listenToOneStore() {
  const auto failed = [this](const std::string& why) {
    const auto payload = std::exchange(oneStore_.payloadInOpenWindow, {});
    if (why == OneStorePlugin::canceled) StoreOrders::remove(payload);
    failPurchase(PurchaseError, 0, why);
  };

  auto& one = *platform().oneStore;
  const auto consume = [this, &one](const OneStorePlugin::Purchase& paid) {
    const auto receipt = recordJson::write(paid);
    // If the order has already been delivered, only marks its payment as used.
    if (StoreOrders::isDelivered(paid.developerPayload)) return one.consume(receipt);
    // Saves the payment first, because the store forgets consumed ones.
    auto order = findOrCreateOrder(paid);
    order.purchase.PurchaseID = paid.purchaseId;
    order.purchase.Receipt = receipt;
    StoreOrders::save(order);
    if (paid.developerPayload.empty()) refused(completed(order, true));  // the publisher can't find this order
    if (StoreOrders::areSaved()) return one.consume(receipt);
    oneStore_.mustSearch = true;  // the next purchase tries again to save it
    oneStoreConsumed(paid);
  };
  one.serviceConnection.add(scope(), [&one](const std::string&) {
    kestoLog("serivce connect");
    one.login();
  });
  one.serviceAvailable.add(scope(), [this] { oneStore_.IsOnestoreIAPInitialized = true; });
  one.loginIntent.add(scope(), [this, &one](const std::string& message) {
    if (message != OneStorePlugin::loggedIn) return failPurchase(InitIAPError, 0, message);
    oneStore_.IsLoginProgress = true;
    one.getPurchases();
  });
  one.queryError.add(scope(), [this](const std::string& text) {
    text == OneStorePlugin::nothingToConsume ? beginPayment() : failPurchase(PurchaseError, 0, text);
  });
  one.purchaseFound.add(scope(), consume);
  one.purchasePaid.add(scope(), consume);
  one.consumed.add(scope(), [this](const auto& paid) { oneStoreConsumed(paid); });
  one.paymentError.add(scope(), [=, this](const std::string& why) {
    // The reason may be an earlier payment that isn't marked as used, so the next purchase searches for it.
    oneStore_.mustSearch |= why != OneStorePlugin::canceled;
    failed(why);
  });
  one.consumeError.add(scope(), [=, this](const std::string& why) {
    // If the player has just paid, the next purchase tries once more to mark this payment as used.
    oneStore_.mustSearch |= !oneStore_.payloadInOpenWindow.empty();
    failed(why);
  });
  one.otherMessage.add(scope(), [](const std::string& text) { kestoLog(text); });
}

void KestoSDK::SendPreOrderDataWithOneStore(const std::string& productID, const std::string& payload, OnSuccessVoid success,
                                            OnFail fail) {
  kestoLog("SendPreOrderData");
  const auto body = recordJson::write(PreOrderData{payload, productID, m_UID, GetUniqueIDFromProduct(productID)});
  services_.sendPlain({"POST", Services::payment, {storeText(), "preOrders"}, Services::WithToken, body}, success, fail);
}

void KestoSDK::PutPreOrder(const std::string& payload, OnSuccessPutPreOrder success, OnFail fail) {
  const auto completed = [success](const recordJson::Json& result) {
    const auto order = recordJson::read<PutPreOrderDataInternal>(result);
    callIfSet(success, order.purchaseID, order.receipt);
  };
  services_.send({"PUT", Services::payment, {storeText(), "preOrders", m_UID, payload}, withReceipt}, completed, fail);
}

void KestoSDK::BuyProductWithOnestoreIAP() {
  kestoLog("BuyProductWithOnestoreIAP start");
  const auto productID = purchase_->productID, payload = purchase_->payload;
  const auto failed = [=, this](KestoErrorType type, int code, const std::string& message) {
    StoreOrders::remove(payload);  // the payment window wasn't opened, so the player can't have paid
    if (isAwaited(payload)) failPurchase(type, code, message);
  };
  const auto registered = [=, this] {
    kestoLog("SendPreOrderData success");
    const auto reason = isAwaited(payload) ? reasonNotToPay() : "the purchase has ended";
    if (!reason.empty()) return failed(PurchaseError, 0, reason);
    oneStore_.payloadInOpenWindow = payload;
    platform().oneStore->buyProduct(productID, "inapp", payload);
  };
  SendPreOrderDataWithOneStore(productID, payload, registered, failed);
}

// Sends the receipt of the current purchase to the publisher. Sends no receipts of earlier purchases, because recoverOrder()
// delivers these.
void KestoSDK::oneStoreConsumed(const OneStorePlugin::Purchase& paid) {
  oneStore_.payloadInOpenWindow.clear();
  if (oneStore_.IsLoginProgress) return beginPayment();
  if (!isAwaited(paid.developerPayload)) return;
  if (const auto order = StoreOrders::find(paid.developerPayload)) sendReceipt(*order);
}

void KestoSDK::CheckRecentOrderState(OnSuccessPurchaseComplete success, OnFail fail) {
  auto orders = openOrders();
  if (m_StoreType != StoreType::OneStore || orders.empty()) {
    kestoLog("GetPreOrderData none");
    return callIfSet(success, PurchaseCompleteData());
  }
  const auto latest = orders.back();
  orders.pop_back();
  const auto found = [this](const PurchaseCompleteData& data) {
    if (data.IsNeedToHandle) recovered(data);
  };
  for (const auto& order : orders) recoverOrder(order, found, {});
  recoverOrder(latest, success, fail);
}

// Requests the state of an order from the publisher. An order that may still be paid stays open.
void KestoSDK::recoverOrder(StoreOrder order, OnSuccessPurchaseComplete success, OnFail fail) {
  StoreOrders::ensureBuyer(order);  // the player may log out before the answer
  const auto payload = order.purchase.PayLoad;
  if (!settling_.insert(payload).second) return callIfSet(fail, PurchaseError, 0, "the order is being checked already");
  kestoLog("GetPreOrderData");
  const auto succeeded = [=, this](const PurchaseCompleteData& data) {
    settling_.erase(payload);
    callIfSet(success, data);
  };
  const auto failed = [=, this](KestoErrorType type, int code, const std::string& message) {
    kestoLog("GetPreOrderData error :" + message);
    settling_.erase(payload);
    if (type == ReceiptError) {
      auto data = completed(order, true);
      if (!order.isPaid()) data.PurchaseID = payload;  // the support needs a number
      refused(data);
    }
    callIfSet(fail, type, code, message);
  };
  const auto close = [=] {
    StoreOrders::remove(payload);
    succeeded({});
  };
  const auto noState = [=, this](KestoErrorType type, int code, const std::string& message) {
    const bool isUnknown = type == NoProduct && isOf(m_UID, payload);
    // An order that may be delivered is closed only after the second such answer, because the first one may be an error.
    if (isUnknown && order.mayBeDelivered && !unknown_.insert(payload).second) return close();
    if (isUnknown && !order.isPaid()) return succeeded({});  // stays open, because the publisher may know it next time
    failed(type, code, message);
  };
  const auto found = [=, this, order = order](const recordJson::Json& result) mutable {
    if (!isOf(m_UID, payload)) return failed(PurchaseError, 0, "another account has logged in");
    const auto [state, product, offer] = recordJson::read<GetPreOrderDataInternal>(result);
    if (order.purchase.configID.empty()) order.purchase.configID = offer;  // the product list wasn't loaded
    const auto accepted = [=](const std::string& purchaseID, const std::string& receipt) {
      auto data = completed(order, true);
      data.PurchaseID = purchaseID, data.Receipt = receipt;
      succeeded(data);
    };
    kestoLog("GetPreOrderData " + state);
    if (state == "finished" && order.mayBeDelivered) return close();
    // An empty state says nothing. Any other state but "finished" means that the order wasn't delivered. Saves this before the
    // next request, because its answer may be lost.
    if (!state.empty() && std::exchange(order.mayBeDelivered, false) && !StoreOrders::trySave(order))
      return failed(PurchaseError, 0, storageFull);
    if (state == "paid") return PutPreOrder(payload, accepted, failed);
    // The publisher has accepted the payment, but its answer was lost.
    if (state == "finished" && order.isPaid()) return accepted(order.purchase.PurchaseID, order.purchase.Receipt);
    if (state == "nonpaid" && order.isPaid()) {
      settling_.erase(payload);
      sendReceipt(order);  // the publisher hasn't heard of the payment
      return callIfSet(fail, PurchaseError, 0, "the publisher doesn't know of the payment yet");
    }
    const bool asksStore = !order.isPaid() && !listensToStores_;
    if (asksStore) InitPurchaseModule();  // the store reports the payment, if there was one
    if (asksStore || order.isPaid() || payload == oneStore_.payloadInOpenWindow)
      return failed(PurchaseError, 0, "it isn't known yet whether the order is paid");
    succeeded({});
  };
  services_.send({"GET", Services::payment, {storeText(), "preOrders", m_UID, payload}, withReceipt}, found, noState);
}
