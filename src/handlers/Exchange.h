#pragma once
// Requests for the exchange, where players place orders to trade gold for ingots.
#include "net/Sender.h"
#include "protocol/economy/Exchange.h"

namespace GameMsgHandler {

void SendRequestList(EDesignMode mode);  // requests a page of orders; when it arrives, the exchange's screen opens
inline const Sender<C2G_Exchange_Revoke> SendDeleteTrade{"SendDeleteTrade"};
// Places an order. The price is rounded down to a whole number.
void SendExchangeShelves(EDesignMode mode, double price, std::int64_t count);
inline const Sender<C2G_Exchange_Transaction> SendExchangTransaction{"SendExchangTransaction"};
inline const Sender<C2G_GetTransactionLogList> SendRequestTransactionLogList{"SendRequestTransactionLogList"};

}  // namespace GameMsgHandler
