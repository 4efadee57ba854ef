#pragma once
// Store purchases, reported to the server, which then delivers the goods.
#include "protocol/message.h"

struct CLS_PurchaseData {
  bool IsNeedToHandle{};  // an earlier order that was paid but not finished
  std::string PayLoad;    // made when the purchase began
  std::string ProductID;
  std::string configID;  // ConfigRecharge row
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
