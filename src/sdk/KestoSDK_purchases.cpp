// From the product list to a receipt that the publisher has accepted. Whatever fails on the way, a payment stays where it can be
// found again: pending at Google's or Apple's store, or as an open order of ONE store. It is let go only after the caller has it.
#include <fmt/format.h>
#include <fmt/ranges.h>

#include <algorithm>

#include "data/pending_purchases.h"
#include "engine/device.h"
#include "engine/engine.h"
#include "engine/preferences.h"
#include "engine/split.h"
#include "sdk/KestoSDK.h"
#include "sdk/platform/PlatformServices.h"
#include "sdk/record_json.h"

namespace {

using enum KestoErrorType;
constexpr double patience = 120;  // seconds that a store, and the player in it, may take
using Services = KestoServices;

struct PreOrderData {
  std::string payload, productID, uid, uniqueID;
};
struct PurchaseData {
  std::string productID, receipt, uid, uniqueID;
};
struct GetPreOrderDataInternal {
  std::string preOrderStatus, productID, uniqueID;
};
struct PutPreOrderDataInternal {
  std::string purchaseID, receipt;
};

// --- the payloads of open orders: one at most for each account of this device, those of new accounts first

std::vector<std::string> openOrders() {
  const auto stored = preferences().getText(UIDataManager::pendingOrder);
  const auto payloads = split(stored, '|');
  return {payloads.begin(), payloads.end()};
}

void keepOpenOrders(const std::vector<std::string>& payloads) {
  if (payloads.empty()) preferences().remove(UIDataManager::pendingOrder);
  else preferences().setText(UIDataManager::pendingOrder, fmt::format("{}", fmt::join(payloads, "|")));
  preferences().save();  // the store's window may be the last that is seen of the game
}

void closeOrder(const std::string& payload) {
  auto payloads = openOrders();
  if (std::erase(payloads, payload)) keepOpenOrders(payloads);
}

}  // namespace

// A payload is the account's id and the ticks of the clock.
bool KestoSDK::isOwn(std::string_view payload) const {
  constexpr std::size_t digitsOfTicks = 18;
  return payload.starts_with(m_UID) && payload.size() == m_UID.size() + digitsOfTicks;
}

// Where the store can't tell, it is the last buyer's from before the game named the account to it.
bool KestoSDK::isOwn(const PurchasePackage::Purchase& paid) const {
  if (!paid.account.empty()) return paid.account == m_UID;
  if (!paid.payload.empty()) return isOwn(paid.payload);
  const auto payloads = openOrders();
  return payloads.empty() || isOwn(payloads.back());
}

bool KestoSDK::HasOpenOrder() const {
  return std::ranges::any_of(openOrders(), [this](const auto& payload) { return isOwn(payload); });
}

std::string KestoSDK::GetRecentRandomDataWithUID() const {
  for (const auto& payload : openOrders())
    if (isOwn(payload)) return payload;
  return isOwn(m_RecentRandomDataWithUID) ? m_RecentRandomDataWithUID : "";
}

// --- the publisher's side -----------------------------------------------------------------------------------------------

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

void KestoSDK::sendReceipt(PurchaseCompleteData data, OnSuccessPurchaseComplete accepted, OnFail fail) {
  data.UniqueID = GetUniqueIDFromProduct(data.ProductID);
  data.StoreTypeText = storeText();
  SendReceiptToKestoServer(
      data.ProductID, data.Receipt, [data, accepted] { accepted(data); }, fail);
}

// --- one purchase -------------------------------------------------------------------------------------------------------

void KestoSDK::ShowPurchaseWindow(const std::string& productID, OnSuccessPurchaseComplete success, OnFail fail) {
  kestoLog("ShowPurchaseWindow called");
  if (purchase_) return callIfSet(fail, PurchaseError, 0, "another purchase is under way");
  purchase_ = {productID, std::move(success), std::move(fail)};
  engine().scheduler.after(*purchase_->patience, patience, [this] {  // what is paid later is recovered
    packageStarting_ = false;
    failPurchase(PurchaseError, 0, "the store doesn't answer");
  });
  if (m_StoreType != StoreType::OneStore || !HasOpenOrder()) return InitPurchaseModule();

  // The new order takes the place of the old one, which may have been paid.
  if (recovered.empty()) return failPurchase(PurchaseError, 0, "an earlier order is open: CheckRecentOrderState comes first");
  const auto settled = [this](const PurchaseCompleteData& earlier) {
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
  IsLoginProgress = false;
  if (const auto ended = std::exchange(purchase_, {})) callIfSet(ended->fail, type, code, message);
}

KestoSDK::OnFail KestoSDK::failingPurchase() { return std::bind_front(&KestoSDK::failPurchase, this); }

// The store's reports lead on to beginPayment.
void KestoSDK::InitPurchaseModule() {
  listenToStores();
  if (m_StoreType == StoreType::OneStore) {
    if (IsOnestoreIAPInitialized) return beginPayment();
    return platform().oneStore->connectService(device().call("OneStorePublicKey").value_or(""));
  }
  if (packageReady_) return beginPayment();
  if (std::exchange(packageStarting_, true)) return;
  std::vector<std::string> consumables;
  for (const auto& product : m_ProductDataList) consumables.push_back(product.productID);
  platform().store->initialize(consumables);
}

void KestoSDK::beginPayment() {
  IsLoginProgress = false;
  if (!purchase_ || !purchase_->payload.empty()) return;
  kestoLog("InitPurchaseModule success after call");
  purchase_->payload = m_RecentRandomDataWithUID = fmt::format("{}{:018}", m_UID, DateTime::Now().Ticks);
  auto payloads = openOrders();
  const auto own = std::ranges::find_if(payloads, [this](const auto& payload) { return isOwn(payload); });
  if (own == payloads.end()) payloads.insert(payloads.begin(), purchase_->payload);
  else *own = purchase_->payload;
  keepOpenOrders(payloads);
  m_StoreType == StoreType::OneStore ? BuyProductWithOnestoreIAP() : BuyProductID();
}

void KestoSDK::listenToStores() {
  if (std::exchange(listensToStores_, true)) return;
  const auto failing = [this](KestoErrorType type) {
    return [this, type](const std::string& why) {
      windowOpen_.clear();
      failPurchase(type, 0, why);
    };
  };

  auto& package = *platform().store;
  package.initialized.add(scope(), [this] {
    kestoLog("Store IAP OnInitialized: PASS");
    packageStarting_ = false, packageReady_ = true;
    beginPayment();
  });
  package.initializeFailed.add(scope(), [this](const std::string& reason) {
    packageStarting_ = false;
    failPurchase(InitIAPError, 0, reason);
  });
  package.purchased.add(scope(), [this](const auto& paid) { ProcessPurchase(paid); });
  package.purchaseFailed.add(scope(), [this](const std::string& product, const std::string& reason) {
    failPurchase(PurchaseError, 0,
                 fmt::format("OnPurchaseFailed: FAIL. Product: '{}', PurchaseFailureReason: {}", product, reason));
  });

  auto& one = *platform().oneStore;
  const auto consume = [&one](const OneStorePlugin::Purchase& paid) { one.consume(recordJson::write(paid)); };
  one.serviceConnection.add(scope(), [&one](const std::string&) {
    kestoLog("serivce connect");
    one.login();
  });
  one.serviceAvailable.add(scope(), [this] { IsOnestoreIAPInitialized = true; });
  one.loginIntent.add(scope(), [this, &one](const std::string& message) {
    if (message != OneStorePlugin::loggedIn) return failPurchase(InitIAPError, 0, message);
    IsLoginProgress = true;
    one.getPurchases();
  });
  one.queryError.add(scope(), [this](const std::string& text) {
    text == OneStorePlugin::nothingWaits ? beginPayment() : failPurchase(PurchaseError, 0, text);
  });
  one.purchaseFound.add(scope(), consume);
  one.purchasePaid.add(scope(), consume);
  one.consumed.add(scope(), [this](const auto& paid) { oneStoreConsumed(paid); });
  one.paymentError.add(scope(), failing(PurchaseError));
  one.consumeError.add(scope(), failing(PurchaseError));
  one.remark.add(scope(), [](const std::string& text) { kestoLog(text); });
}

// --- Google Play and the App Store --------------------------------------------------------------------------------------

void KestoSDK::BuyProductID() {
  RecoverStorePurchases();
  if (platform().store->isAvailable(purchase_->productID))
    platform().store->initiatePurchase(purchase_->productID, purchase_->payload, m_UID);
  else
    failPurchase(PurchaseError, 0,
                 "BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase");
}

void KestoSDK::ProcessPurchase(const PurchasePackage::Purchase& paid) {
  const auto id = paid.transactionId;
  if (std::ranges::count(accepting_, id)) return;
  std::erase_if(unaccepted_, [&](const auto& other) { return other.transactionId == id; });
  const bool awaited = purchase_ && !purchase_->payload.empty() && paid.productId == purchase_->productID &&
                       (paid.payload.empty() ? isOwn(paid) : paid.payload == purchase_->payload);
  const bool deliverable = !recovered.empty() && isOwn(paid) && !GetUniqueIDFromProduct(paid.productId, "").empty();
  if (!awaited && !deliverable) return unaccepted_.push_back(paid);

  kestoLog(fmt::format("ProcessPurchase: PASS. Product: '{}'", paid.productId));
  accepting_.push_back(id);
  sendReceipt(
      {.IsNeedToHandle = !awaited,
       .PayLoad = awaited ? purchase_->payload : paid.payload,
       .ProductID = paid.productId,
       .PurchaseID = id,
       .Receipt = paid.receipt},
      [=, this](const PurchaseCompleteData& data) {
        std::erase(accepting_, id);
        awaited ? succeedPurchase(data) : recovered(data);
        platform().store->confirm(paid);
      },
      [=, this](KestoErrorType type, int code, const std::string& message) {
        std::erase(accepting_, id);
        if (type != ReceiptError) unaccepted_.push_back(paid);  // a refused one would be refused again
        if (awaited) failPurchase(type, code, message);
      });
}

// These stores never close an order: one that is open only says that this account has bought here.
void KestoSDK::RecoverStorePurchases() {
  if (m_StoreType == StoreType::OneStore || m_ProductDataList.empty() || !HasOpenOrder()) return;
  if (!packageReady_) return InitPurchaseModule();  // the store tells what is pending
  for (const auto& paid : std::exchange(unaccepted_, {})) ProcessPurchase(paid);
}

void KestoSDK::RestorePurchases() {
  if (!packageReady_) return kestoLog("RestorePurchases FAIL. Not initialized.");
  if (device().platform() != Device::Platform::Ios)
    return kestoLog("RestorePurchases FAIL. Not supported on this platform. Current = Android");
  kestoLog("RestorePurchases started ...");
  platform().store->restoreTransactions([](bool result) {
    kestoLog(fmt::format("RestorePurchases continuing: {}. If no further messages, no purchases available to restore.", result));
  });
}

// --- ONE store ----------------------------------------------------------------------------------------------------------

void KestoSDK::BuyProductWithOnestoreIAP() {
  kestoLog("BuyProductWithOnestoreIAP start");
  const auto productID = purchase_->productID, payload = purchase_->payload;
  SendPreOrderDataWithOneStore(
      productID, payload,
      [=, this] {
        kestoLog("SendPreOrderData success");
        windowOpen_ = payload;
        platform().oneStore->buyProduct(productID, "inapp", payload);
      },
      [=, this](KestoErrorType type, int code, const std::string& message) {
        closeOrder(payload);  // nothing can have been paid
        failPurchase(type, code, message);
      });
}

// What was left over from an earlier run is only cleared away here: its pre-order brings the goods.
void KestoSDK::oneStoreConsumed(const OneStorePlugin::Purchase& paid) {
  windowOpen_.clear();
  if (IsLoginProgress) return beginPayment();
  if (!purchase_ || paid.developerPayload != purchase_->payload) return;
  const auto accepted = [this](const PurchaseCompleteData& data) {
    succeedPurchase(data);
    closeOrder(data.PayLoad);
  };
  sendReceipt({.PayLoad = purchase_->payload,
               .ProductID = purchase_->productID,
               .PurchaseID = paid.purchaseId,
               .Receipt = recordJson::write(paid)},
              accepted, failingPurchase());
}

// An order that is being paid for would be found unpaid, and closed.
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
      // However long he has taken, he may still be about to pay.
      if (payload == windowOpen_) return callIfSet(fail, PurchaseError, 0, "the store's window is still open");
      closeOrder(payload);
      return callIfSet(success, PurchaseCompleteData());
    }
    const auto completed = [=, this](const std::string& purchaseID, const std::string& receipt) {
      // The product list may still be on its way.
      const auto offer = GetUniqueIDFromProduct(order.productID, order.uniqueID.empty() ? "100" : order.uniqueID);
      callIfSet(success, PurchaseCompleteData{true, payload, order.productID, offer, purchaseID, receipt, storeText()});
      closeOrder(payload);
    };
    PutPreOrder(payload, completed, fail);
  };
  const auto failed = [=](KestoErrorType type, int code, const std::string& message) {
    kestoLog("GetPreOrderData error :" + message);
    if (type == NoProduct) closeOrder(payload);  // the publisher never had it; it mustn't block the next purchase
    callIfSet(fail, type, code, message);
  };
  services_.send({"GET", Services::payment, {storeText(), "preOrders", m_UID, payload}, Services::WithToken}, found, failed);
}
