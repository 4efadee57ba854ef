#pragma once
// ONE store. What was paid for must be consumed before it can be bought again. As it stands here it is a device without it.
#include <cstdint>
#include <string>

#include "engine/signal.h"

class OneStorePlugin {
public:
  virtual ~OneStorePlugin() = default;

  struct Purchase {  // as JSON it is the receipt
    std::string orderId, packageName, productId;
    std::int64_t purchaseTime = 0;
    std::string purchaseId, developerPayload;
    int purchaseState = 0, recurringState = 0;
  };
  static constexpr char loggedIn[] = "onSuccess", nothingWaits[] = "[]inapp";

  virtual void connectService(const std::string& publicKey);
  virtual void login();
  virtual void getPurchases() {}  // that aren't consumed yet
  virtual void consume(const std::string& /*purchaseJson*/) {}
  virtual void buyProduct(const std::string& /*productId*/, const std::string& /*type*/, const std::string& /*payload*/) {}

  // --- what it reports, on the main thread
  using Told = Signal<const std::string&>;
  Signal<> serviceAvailable;
  Told serviceConnection, loginIntent;
  Signal<const Purchase&> purchaseFound, purchasePaid, consumed;
  Told queryError, paymentError, consumeError;
  Told remark;  // on billing support, product details and subscriptions, none of which the game asks for
};
