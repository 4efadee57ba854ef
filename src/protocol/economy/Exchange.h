#pragma once
// The exchange: an order book in which players trade gold for ingots, in lots of a fixed size.
#include "protocol/message.h"

// Sides of the order book: 1 contains the buy orders, 2 contains the sell orders. To buy at once, a player accepts a sell order,
// so TransactionBuy is 2.
enum class EDesignMode { ShelvesBuy = 1, TransactionSell = 1, ShelvesSell = 2, TransactionBuy = 2 };

enum class EDesignFlag { Self = 0, Other = 1 };

struct CLS_DesignInfo {
  std::int64_t Id{};
  std::int32_t DesignMode{};  // EDesignMode
  std::int64_t Puid{};
  std::string Name;
  std::int64_t Price{};  // price of one lot, in ingots
  std::int64_t Count{};  // amount of gold, not the number of lots
  DateTime DtExpire;
  TimeSpan TsRemainder;  // time until the order expires
};

struct CLS_TransactionInfo {
  std::int64_t Price{};
  DateTime DtTransaction;
};

struct CLS_TransactionLog {
  std::int32_t DesignMode{};  // EDesignMode
  std::int32_t MoneyType{};   // currency of the price, an EAwardType
  std::int64_t Price{};       // price of one lot
  std::int64_t Count{};       // amount of gold, not the number of lots
};

inline constexpr std::int32_t ordersPerPage = 100;  // maximum number of orders in a G2C_Exchange_List

struct C2G_Exchange_List {
  static constexpr EProtocolId ProtocolId{3100};
  std::int32_t DesignFlag{};  // EDesignFlag
  std::int32_t DesignMode{};  // EDesignMode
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
