#pragma once
// Purchases in the phone's store. The client reports them, and the server delivers the goods.
#include "protocol/message.h"

struct CLS_PurchaseData {
  bool IsNeedToHandle{};  // the purchase was paid earlier, but not delivered
  std::string PayLoad;    // text that the client created when the purchase began
  std::string ProductID;
  std::string configID;  // row of ConfigRecharge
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
