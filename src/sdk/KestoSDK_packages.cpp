// Purchases in Google Play and the App Store. A paid purchase stays pending in the store until the game confirms it.
#include <fmt/format.h>

#include <algorithm>

#include "engine/device.h"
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
    beginPayment();
  });
  package.initializeFailed.add(scope(), [this](const std::string& reason) {
    packages_.starting = false;
    failPurchase(InitIAPError, 0, reason);
  });
  package.purchased.add(scope(), [this](const auto& paid) { ProcessPurchase(paid); });
  package.purchaseFailed.add(scope(), [this](const std::string& product, const std::string& reason) {
    failPurchase(PurchaseError, 0,
                 fmt::format("OnPurchaseFailed: FAIL. Product: '{}', PurchaseFailureReason: {}", product, reason));
  });
}

void KestoSDK::BuyProductID() {
  // Uses an earlier payment for this product that the publisher hasn't accepted yet, so that the player doesn't pay twice.
  const auto isSame = [this](const auto& paid) {
    return paid.productId == purchase_->productID && isOwn(paid) && buyerOf(paid.payload).isCurrent();
  };
  const auto earlier = std::ranges::find_if(packages_.unaccepted, isSame);
  const bool paid = earlier != packages_.unaccepted.end();
  if (paid && !earlier->payload.empty()) purchase_->payload = earlier->payload;
  if (std::ranges::any_of(packages_.accepting, isSame))
    return failPurchase(PurchaseError, 0, "an earlier payment for it is on its way to the publisher");
  RecoverStorePurchases();
  if (paid) return;
  if (platform().store->isAvailable(purchase_->productID))
    platform().store->initiatePurchase(purchase_->productID, purchase_->payload, m_UID);
  else
    failPurchase(PurchaseError, 0,
                 "BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase");
}

void KestoSDK::ProcessPurchase(const PurchasePackage::Purchase& paid) {
  const auto id = paid.transactionId;
  const auto isIt = [id](const auto& other) { return other.transactionId == id; };
  if (std::ranges::any_of(packages_.accepting, isIt)) return;
  std::erase_if(packages_.unaccepted, isIt);
  const bool awaited = purchase_ && !purchase_->payload.empty() && paid.productId == purchase_->productID &&
                       (paid.payload.empty() ? isOwn(paid) : paid.payload == purchase_->payload);
  const bool deliverable = !recovered.empty() && isOwn(paid) && !GetUniqueIDFromProduct(paid.productId, "").empty();
  if (!awaited && !deliverable) return packages_.unaccepted.push_back(paid);

  kestoLog(fmt::format("ProcessPurchase: PASS. Product: '{}'", paid.productId));
  packages_.accepting.push_back(paid);
  sendReceipt(
      {.IsNeedToHandle = !awaited,
       .PayLoad = awaited ? purchase_->payload : paid.payload,
       .ProductID = paid.productId,
       .PurchaseID = id,
       .Receipt = paid.receipt},
      [=, this](const PurchaseCompleteData& data) {
        std::erase_if(packages_.accepting, isIt);
        awaited ? succeedPurchase(data) : recovered(data);
        platform().store->confirm(paid);
      },
      [=, this](KestoErrorType type, int code, const std::string& message) {
        std::erase_if(packages_.accepting, isIt);
        if (type != ReceiptError) packages_.unaccepted.push_back(paid);  // the receipt can be sent again later
        if (awaited) failPurchase(type, code, message);
      });
}

// Continues purchases that are pending in the store. Does nothing if this account hasn't begun a purchase on this device yet.
void KestoSDK::RecoverStorePurchases() {
  if (m_StoreType == StoreType::OneStore || m_ProductDataList.empty() || !HasOpenOrder()) return;
  if (!packages_.ready) return InitPurchaseModule();  // when the store is ready, it reports pending purchases
  for (const auto& paid : std::exchange(packages_.unaccepted, {})) ProcessPurchase(paid);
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
