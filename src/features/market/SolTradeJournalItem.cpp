/*
 * Writes the price and the number of units of a past trade into the row.
 */
#include "features/market/SolTradeJournalItem.h"

#include "protocol/economy/Exchange.h"

void SolTradeJournalItem::SetInfo(const CLS_TransactionLog& trade) {
  Txt_Trade_Journal_Price.say("Exchange_price", trade.Price);
  Txt_Trade_Journal_Num.show(trade.Count);
}
