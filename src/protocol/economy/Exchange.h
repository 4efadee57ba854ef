#pragma once
// The exchange, where players buy and sell gold for ingots. They trade it in lots (a lot is a fixed amount of gold).
#include "protocol/message.h"

// Types of orders: 1 is an order to buy gold, 2 is an order to sell gold. Shelves: the player creates an order. Transaction: he
// accepts another player's order. He buys gold by accepting a sell order, so TransactionBuy is 2.
enum class EDesignMode { ShelvesBuy = 1, TransactionSell = 1, ShelvesSell = 2, TransactionBuy = 2 };

enum class EDesignFlag { Self = 0, Other = 1 };

struct CLS_DesignInfo {
  std::int64_t Id{};
  std::int32_t DesignMode{};  // buy order or sell order (EDesignMode)
  std::int64_t Puid{};
  std::string Name;
  std::int64_t Price{};  // price in ingots of one lot (a fixed amount of gold)
  std::int64_t Count{};  // amount of gold, not the number of lots
  DateTime DtExpire;
  TimeSpan TsRemainder;  // time until the order expires
};

struct CLS_TransactionInfo {
  std::int64_t Price{};
  DateTime DtTransaction;
};

struct CLS_TransactionLog {
  std::int32_t DesignMode{};  // buy order or sell order (EDesignMode)
  std::int32_t MoneyType{};   // currency of the price, an EAwardType
  std::int64_t Price{};       // price of one lot (a fixed amount of gold)
  std::int64_t Count{};       // amount of gold, not the number of lots
};

inline constexpr std::int32_t ordersPerPage = 100;  // maximum number of orders in a G2C_Exchange_List

struct C2G_Exchange_List {
  static constexpr EProtocolId ProtocolId{3100};
  std::int32_t DesignFlag{};  // the player's own orders, or those of other players (EDesignFlag)
  std::int32_t DesignMode{};  // buy order or sell order (EDesignMode)
  std::int32_t PageIndex{};   // starts at 1
};

struct G2C_Exchange_List {
  static constexpr EProtocolId ProtocolId{3101};
  std::int32_t DesignFlag{};
  std::int32_t DesignMode{};
  std::int32_t PageIndex{};
  std::int32_t DesignCount{};  // number of orders on all pages
  std::vector<CLS_DesignInfo> ListDesign;
  CLS_TransactionInfo TransactionInfo;  // the most recent trade
};

struct C2G_Exchange_Shelves {
  static constexpr EProtocolId ProtocolId{3102};
  std::int32_t DesignMode{};
  std::int64_t Price{};
  std::int64_t Count{};
};

struct G2C_Exchange_Shelves {
  static constexpr EProtocolId ProtocolId{3103};
  std::int32_t DesignMode{};
  CLS_DesignInfo DesignInfo;
};

struct C2G_Exchange_Revoke {
  static constexpr EProtocolId ProtocolId{3104};
  std::int32_t DesignMode{};
  std::int64_t Id{};
};

struct G2C_Exchange_Revoke : EmptyMessage<3105> {};

struct C2G_Exchange_Transaction {
  static constexpr EProtocolId ProtocolId{3106};
  std::int32_t DesignMode{};
  std::int64_t Id{};
  std::int64_t Count{};
};

struct G2C_Exchange_Transaction {
  static constexpr EProtocolId ProtocolId{3107};
  std::int32_t DesignMode{};
  CLS_DesignInfo DesignInfo;
};

struct C2G_GetTransactionLogList {
  static constexpr EProtocolId ProtocolId{3109};
  std::int32_t Type{};  // 1: purchases, 2: sales
};

struct G2C_GetTransactionLogList {
  static constexpr EProtocolId ProtocolId{3110};
  std::int32_t Type{};
  std::vector<CLS_TransactionLog> ListTransactionLog;
};
