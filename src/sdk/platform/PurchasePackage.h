#pragma once
// Purchases in Google Play or the App Store. A purchase stays pending in the store until it is confirmed, and is reported again
// at each initialization. This base class represents a device without a store.
#include <string>
#include <vector>

#include "engine/signal.h"

class PurchasePackage {
public:
  virtual ~PurchasePackage() = default;

  struct Purchase {
    std::string productId, transactionId, receipt;
    std::string payload;  // payload that the game passed to initiatePurchase(); empty if the store doesn't return it
    std::string account;  // account id that the game passed to initiatePurchase(); old versions of the game passed none
  };

  static constexpr char canceled[] = "UserCancelled";  // reason of purchaseFailed

  virtual void initialize(const std::vector<std::string>& consumables);
  virtual bool isAvailable(const std::string& /*productId*/) const { return false; }
  virtual void initiatePurchase(const std::string& /*productId*/, const std::string& /*payload*/,
                                const std::string& /*account*/) {}
  virtual void confirm(const Purchase&) {}
  virtual void restoreTransactions(std::function<void(bool)> done) { done(false); }  // only for the App Store

  // --- events, on the main thread
  // The store sends `purchased` for its pending purchases directly after `initialized`, in the same frame.
  Signal<> initialized;
  Signal<const std::string&> initializeFailed;  // sent with the reason
  Signal<const Purchase&> purchased;
  Signal<const std::string&, const std::string&> purchaseFailed;  // sent with the product's id and the reason
};
