#pragma once
// Google Play or the App Store. A purchase stays pending there, and is told again at each set-up, until it is confirmed.
// As it stands here it is a device without a store.
#include <string>
#include <vector>

#include "engine/signal.h"

class PurchasePackage {
public:
  virtual ~PurchasePackage() = default;

  struct Purchase {
    std::string productId, transactionId, receipt;
    std::string payload;  // empty where the store doesn't hand it back
    std::string account;  // as it was named when the purchase began; empty for those from before the game named it
  };

  virtual void initialize(const std::vector<std::string>& consumables);
  virtual bool isAvailable(const std::string& /*productId*/) const { return false; }
  virtual void initiatePurchase(const std::string& /*productId*/, const std::string& /*payload*/,
                                const std::string& /*account*/) {}
  virtual void confirm(const Purchase&) {}
  virtual void restoreTransactions(std::function<void(bool)> done) { done(false); }  // Apple's alone

  // --- what it reports, on the main thread
  Signal<> initialized;
  Signal<const std::string&> initializeFailed;  // the reason
  Signal<const Purchase&> purchased;
  Signal<const std::string&, const std::string&> purchaseFailed;  // the product, the reason
};
