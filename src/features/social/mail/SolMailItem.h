#pragma once
// Row for a mail in the mailbox.
#include "layouts/Page_Mail.h"
#include "protocol/social/Mail.h"

class SolMailItem : public layout::SolMailItem<> {
public:
  std::int64_t Id = 0;

  void setData(const CLS_MailInfo& mail);
  void IsChoose(bool chosen) { Img_MailItemSelected.setActive(chosen); }
};
