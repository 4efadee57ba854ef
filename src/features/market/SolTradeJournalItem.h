#pragma once
// Row for a past trade on the exchange.
#include "layouts/Page_Bourse.h"

struct CLS_TransactionLog;

class SolTradeJournalItem : public layout::SolTradeJournalItem<> {
public:
  void SetInfo(const CLS_TransactionLog& trade);
};
