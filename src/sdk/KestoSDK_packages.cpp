// Purchases in Google Play and the App Store. A paid purchase stays pending in the store until the game confirms it.
#include <fmt/format.h>

#include "engine/device.h"
#include "engine/engine.h"
#include "sdk/KestoSDK.h"
#include "sdk/platform/PlatformServices.h"

using enum KestoErrorType;

void KestoSDK::startPackages() {
  if (packages_.ready) return beginPayment();
  if (std::exchange(packages_.starting, true)) return;
  std::vector<std::string> consumables;
  for (const auto& product : m_ProductDataList) consumables.push_back(product.productID);
  platform().store->initialize(consumables);
}

void KestoSDK::listenToPackages() {
  auto& package = *platform().store;
  package.initialized.add(scope(), [this] {
    kestoLog("Store IAP OnInitialized: PASS");
    packages_.starting = false, packages_.ready = true;
    engine().scheduler.after(scope(), 0, [this] { beginPayment(); });  // the store reports pending purchases first
  });
  package.initializeFailed.add(scope(), [this](const std::string& reason) {
    packages_.starting = false;
    failPurchase(InitIAPError, 0, reason);
  });
  package.purchased.add(scope(), [this](const auto& paid) { ProcessPurchase(paid); });
  package.purchaseFailed.add(scope(), [this](const std::string& product, const std::string& reason) {
    if (reason == PurchasePackage::canceled && purchase_) StoreOrders::remove(purchase_->payload);
    failPurchase(PurchaseError, 0,
                 fmt::format("OnPurchaseFailed: FAIL. Product: '{}', PurchaseFailureReason: {}", product, reason));
  });
}

void KestoSDK::BuyProductID() {
  if (platform().store->isAvailable(purchase_->productID))
    platform().store->initiatePurchase(purchase_->productID, purchase_->payload, m_UID);
  else
    failPurchase(PurchaseError, 0,
                 "BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase");
}

// Saves a payment with its order, and sends the receipt to the publisher.
void KestoSDK::ProcessPurchase(const PurchasePackage::Purchase& paid) {
  if (StoreOrders::isDelivered(paid.transactionId)) return platform().store->confirm(paid);
  const auto isOfBuyer = [&paid](const std::string& payload) { return paid.account.empty() || isOf(paid.account, payload); };
  StoreOrder order{
      .purchase = {.PayLoad = !paid.payload.empty() ? paid.payload : newPayload(paid.account.empty() ? m_UID : paid.account),
                   .ProductID = paid.productId,
                   .configID = GetUniqueIDFromProduct(paid.productId, ""),
                   .StoreTypeText = storeText()},
      .buyer = {}};  // the player may have ordered on another device
  for (const auto& known : StoreOrders::all()) {
    const auto& purchase = known.purchase;
    // If the store doesn't return the payload, the payment belongs to the buyer's latest unpaid order for this product.
    const bool matches = known.isPaid()         ? purchase.PurchaseID == paid.transactionId
                         : paid.payload.empty() ? purchase.ProductID == paid.productId && isOfBuyer(purchase.PayLoad)
                                                : purchase.PayLoad == paid.payload;
    if (matches) order = known;
    if (matches && known.isPaid()) break;
  }
  if (order.purchase.configID.empty()) return;  // the product is unknown; the store reports the payment again after a restart
  order.purchase.PurchaseID = paid.transactionId;
  order.purchase.Receipt = paid.receipt;
  StoreOrders::save(order);

  if (!isOf(m_UID, order.purchase.PayLoad)) return;  // waits until the buyer's account logs in
  kestoLog(fmt::format("ProcessPurchase: PASS. Product: '{}'", paid.productId));
  sendReceipt(order);
}

// Continues paid purchases. Does nothing if nobody has begun a purchase on this device yet.
void KestoSDK::RecoverStorePurchases() {
  if (m_StoreType == StoreType::OneStore || m_ProductDataList.empty()) return;
  if (GetRecentRandomDataWithUID().empty() && StoreOrders::all().empty()) return;
  if (!packages_.ready) return InitPurchaseModule();  // when the store is ready, it reports pending purchases
  for (const auto& order : openOrders())
    if (order.isPaid()) sendReceipt(order);
}

void KestoSDK::RestorePurchases() {
  if (!packages_.ready) return kestoLog("RestorePurchases FAIL. Not initialized.");
  if (device().platform() != Device::Platform::Ios)
    return kestoLog("RestorePurchases FAIL. Not supported on this platform. Current = Android");
  kestoLog("RestorePurchases started ...");
  platform().store->restoreTransactions([](bool result) {
    kestoLog(fmt::format("RestorePurchases continuing: {}. If no further messages, no purchases available to restore.", result));
  });
}
