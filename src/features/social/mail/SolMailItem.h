#pragma once
// Row for a mail in the mailbox.
#include "layouts/Page_Mail.h"
#include "protocol/social/Mail.h"
#include "ui/RowAction.h"

class SolMailItem : public layout::SolMailItem<> {
public:
  std::int64_t Id = 0;

  RowAction<> tapped{this};

  void setData(const CLS_MailInfo& mail, bool isOpen);
};
