#pragma once
// The exchange, where players trade gold for ingots with standing orders.
#include "net/Sender.h"
#include "protocol/economy/Exchange.h"

namespace GameMsgHandler {

void SendRequestList(EDesignMode mode);  // requests the page of orders that the screen shows, and opens the screen
inline const Sender<C2G_Exchange_Revoke> SendDeleteTrade{"SendDeleteTrade"};
void SendExchangeShelves(EDesignMode mode, double price, std::int64_t count);  // drops decimals of the price
inline const Sender<C2G_Exchange_Transaction> SendExchangTransaction{"SendExchangTransaction"};
inline const Sender<C2G_GetTransactionLogList> SendRequestTransactionLogList{"SendRequestTransactionLogList"};

}  // namespace GameMsgHandler
