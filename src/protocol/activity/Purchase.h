#pragma once
// Purchases in the app store. The client reports them, and the server delivers the goods.
#include "protocol/message.h"

struct CLS_PurchaseData {
  bool IsNeedToHandle{};  // the player has paid earlier, but the goods weren't delivered
  std::string PayLoad;    // identifies the order: the account's id, then the time in ticks; can be empty
  std::string ProductID;
  std::string configID;  // the bought product (ConfigRecharge::Id)
  std::string PurchaseID;
  std::string Receipt;
  std::string StoreTypeText;  // "google", "onestore", "apple" or empty
};

struct C2G_Purchase_Complete {
  static constexpr EProtocolId ProtocolId{3013};
  CLS_PurchaseData PurchaseData;
};

struct G2C_Purchase_Complete {
  static constexpr EProtocolId ProtocolId{3014};
  CLS_PurchaseData PurchaseData;
};
