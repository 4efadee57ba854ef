#pragma once
// State of the screen Page_Bourse, the exchange of gold and ingots.
#include "data/account.h"
#include "protocol/economy/Exchange.h"

struct BourseManager {
  static BourseManager& Instance() { return account<BourseManager>(); }

  enum class TradeType {
    Buy = 0,
    Sold = 1,
    PenddingBuy = 2,
    PenddingSold = 3
  };  // tabs of the screen; the last two list the player's orders

  EDesignMode ExchangeMode = EDesignMode::TransactionBuy;
  TradeType ExTradeType = TradeType::Buy;
  int SeverPage = 1;  // requested page of the server's list, from 1
  std::vector<CLS_TransactionLog> TradgeLogList;
};
