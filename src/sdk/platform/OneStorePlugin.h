#pragma once
// Purchases in the app store "ONE store". A paid purchase must be marked as used (consumed) before its product can be bought
// again. This base class represents a device without the store.
#include <cstdint>
#include <string>

#include "engine/signal.h"

class OneStorePlugin {
public:
  virtual ~OneStorePlugin() = default;

  struct Purchase {  // as JSON, this struct is the receipt that the game sends to the publisher
    std::string orderId, packageName, productId;
    std::int64_t purchaseTime = 0;
    std::string purchaseId, developerPayload;
    int purchaseState = 0, recurringState = 0;
  };
  static constexpr char loggedIn[] = "onSuccess", nothingToConsume[] = "[]inapp", canceled[] = "RESULT_USER_CANCELED";

  virtual void connectService(const std::string& publicKey);
  virtual void login();
  virtual void getPurchases() {}  // sends purchaseFound for each purchase that isn't consumed yet
  virtual void consume(const std::string& /*purchaseJson*/) {}
  virtual void buyProduct(const std::string& /*productId*/, const std::string& /*type*/, const std::string& /*payload*/) {}

  // --- events, on the main thread
  using TextSignal = Signal<const std::string&>;
  Signal<> serviceAvailable;
  TextSignal serviceConnection, loginIntent;
  Signal<const Purchase&> purchaseFound, purchasePaid, consumed;
  TextSignal queryError, paymentError, consumeError;
  TextSignal otherMessage;  // messages about features that the game doesn't use, such as subscriptions
};
