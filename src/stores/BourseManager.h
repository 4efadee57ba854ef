#pragma once
// State of the screen Page_Bourse, on which players trade gold for ingots.
#include "data/account.h"
#include "protocol/economy/Exchange.h"

struct BourseManager {
  static BourseManager& Instance() { return account<BourseManager>(); }

  // Tabs of the screen. The last two tabs show the player's own orders.
  enum class TradeType { Buy = 0, Sold = 1, PenddingBuy = 2, PenddingSold = 3 };

  EDesignMode ExchangeMode = EDesignMode::TransactionBuy;
  TradeType ExTradeType = TradeType::Buy;
  int SeverPage = 1;  // page of orders to request from the server; the first is 1
  std::vector<CLS_TransactionLog> TradgeLogList;
};
