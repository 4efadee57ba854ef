#pragma once
// What the screen of the exchange, Page_Bourse, shows: gold for ingots.
#include "data/account.h"
#include "protocol/economy/Exchange.h"

struct BourseManager {
  static BourseManager& Instance() { return account<BourseManager>(); }

  enum class TradeType {
    Buy = 0,
    Sold = 1,
    PenddingBuy = 2,
    PenddingSold = 3
  };  // its tabs; the last two list the player's orders

  EDesignMode ExchangeMode = EDesignMode::TransactionBuy;
  TradeType ExTradeType = TradeType::Buy;
  int SeverPage = 1;  // from 1
  std::vector<CLS_TransactionLog> TradgeLogList;
};
