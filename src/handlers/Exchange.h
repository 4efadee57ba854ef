#pragma once
// The exchange, where players trade gold for ingots by standing orders.
#include "net/Sender.h"
#include "protocol/economy/Exchange.h"

namespace GameMsgHandler {

void SendRequestList(EDesignMode mode);  // the page of orders that the screen shows; opens it
inline const Sender<C2G_Exchange_Revoke> SendDeleteTrade{"SendDeleteTrade"};
void SendExchangeShelves(EDesignMode mode, double price, std::int64_t count);  // whole prices only
inline const Sender<C2G_Exchange_Transaction> SendExchangTransaction{"SendExchangTransaction"};
inline const Sender<C2G_GetTransactionLogList> SendRequestTransactionLogList{"SendRequestTransactionLogList"};

}  // namespace GameMsgHandler
