// Purchases in the app store ONE store. The game registers an order with the publisher before the player pays. If the result of
// the payment gets lost, the game requests the order's state from the publisher.

#include "engine/device.h"
#include "sdk/KestoSDK.h"
#include "sdk/open_orders.h"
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

}  // namespace

void KestoSDK::startOneStore() {
  if (oneStore_.IsOnestoreIAPInitialized) return beginPayment();
  platform().oneStore->connectService(device().call("OneStorePublicKey"));
}

void KestoSDK::listenToOneStore() {
  const auto failed = [this](const std::string& why) {
    oneStore_.payloadInOpenWindow.clear();
    failPurchase(PurchaseError, 0, why);
  };

  auto& one = *platform().oneStore;
  const auto consume = [&one](const OneStorePlugin::Purchase& paid) { one.consume(recordJson::write(paid)); };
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
  one.paymentError.add(scope(), failed);
  one.consumeError.add(scope(), failed);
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
  services_.send({"PUT", Services::payment, {storeText(), "preOrders", m_UID, payload}, Services::WithToken}, completed, fail);
}

void KestoSDK::BuyProductWithOnestoreIAP() {
  kestoLog("BuyProductWithOnestoreIAP start");
  const auto productID = purchase_->productID, payload = purchase_->payload;
  SendPreOrderDataWithOneStore(
      productID, payload,
      [=, this] {
        kestoLog("SendPreOrderData success");
        oneStore_.payloadInOpenWindow = payload;
        platform().oneStore->buyProduct(productID, "inapp", payload);
      },
      [=, this](KestoErrorType type, int code, const std::string& message) {
        openOrders::close(payload);  // the payment window wasn't opened, so the player can't have paid
        failPurchase(type, code, message);
      });
}

// Sends the receipt of the current purchase to the publisher. Sends no receipts of earlier purchases, because recoverOrder()
// delivers these.
void KestoSDK::oneStoreConsumed(const OneStorePlugin::Purchase& paid) {
  oneStore_.payloadInOpenWindow.clear();
  if (oneStore_.IsLoginProgress) return beginPayment();
  if (!purchase_ || paid.developerPayload != purchase_->payload) return;
  const auto accepted = [this](const PurchaseCompleteData& data) {
    succeedPurchase(data);
    openOrders::close(data.PayLoad);
  };
  sendReceipt({.PayLoad = purchase_->payload,
               .ProductID = purchase_->productID,
               .PurchaseID = paid.purchaseId,
               .Receipt = recordJson::write(paid)},
              accepted, failingPurchase());
}

// Checks whether the account's latest order was paid. Doesn't do this during a purchase, because recoverOrder() could close the
// order before the player pays.
void KestoSDK::CheckRecentOrderState(OnSuccessPurchaseComplete success, OnFail fail) {
  if (m_StoreType == StoreType::OneStore && !purchase_ && !GetRecentRandomDataWithUID().empty())
    return recoverOrder(success, fail);
  kestoLog("GetPreOrderData none");
  callIfSet(success, PurchaseCompleteData());
}

void KestoSDK::recoverOrder(OnSuccessPurchaseComplete success, OnFail fail) {
  kestoLog("GetPreOrderData");
  const auto payload = GetRecentRandomDataWithUID();
  const auto found = [=, this](const recordJson::Json& result) {
    const auto order = recordJson::read<GetPreOrderDataInternal>(result);
    kestoLog("GetPreOrderData " + order.preOrderStatus);
    if (order.preOrderStatus.empty()) return callIfSet(fail, Critical, 200, "the answer tells no state");
    if (order.preOrderStatus != "paid") {
      // The player can still pay in the open window, so the order must stay open.
      if (payload == oneStore_.payloadInOpenWindow) return callIfSet(fail, PurchaseError, 0, "the store's window is still open");
      openOrders::close(payload);
      return callIfSet(success, PurchaseCompleteData());
    }
    const auto completed = [=, this](const std::string& purchaseID, const std::string& receipt) {
      // If the product list isn't loaded yet, the offer's id comes from the order.
      const auto offer = GetUniqueIDFromProduct(order.productID, order.uniqueID.empty() ? "100" : order.uniqueID);
      callIfSet(success, PurchaseCompleteData{true, payload, order.productID, offer, purchaseID, receipt, storeText()});
      openOrders::close(payload);
    };
    PutPreOrder(payload, completed, fail);
  };
  const auto failed = [=](KestoErrorType type, int code, const std::string& message) {
    kestoLog("GetPreOrderData error :" + message);
    if (type == NoProduct) openOrders::close(payload);  // an unknown order must not block the next purchase
    callIfSet(fail, type, code, message);
  };
  services_.send({"GET", Services::payment, {storeText(), "preOrders", m_UID, payload}, Services::WithToken}, found, failed);
}
