#pragma once
// A trade that is done.
#include "layouts/Page_Bourse.h"

struct CLS_TransactionLog;

class SolTradeJournalItem : public layout::SolTradeJournalItem<> {
public:
  void SetInfo(const CLS_TransactionLog& trade);
};
