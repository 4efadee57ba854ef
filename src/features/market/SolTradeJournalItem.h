#pragma once
// A trade that is done.
#include "ui/UIBase.h"

struct CLS_TransactionLog;

class SolTradeJournalItem : public UIBase {
public:
  void SetInfo(const CLS_TransactionLog& trade);

private:
  Text Txt_Trade_Journal_Price{this, "gold_icon/Txt_Trade_Journal_Price"}, Txt_Trade_Journal_Num{this, "Txt_Trade_Journal_Num"};
};
