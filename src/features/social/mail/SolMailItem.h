#pragma once
// A mail in the list of the mailbox.
#include "protocol/social/Mail.h"
#include "ui/UIBase.h"

class SolMailItem : public UIBase {
public:
  std::int64_t Id = 0;

  void setData(const CLS_MailInfo& mail);
  void IsChoose(bool chosen) { Img_MailItemSelected.setActive(chosen); }

private:
  Image Img_MailItemSelected{this, "Img_MailItemSelected"}, Img_MailIteAccessory{this, "Img_MailIteAccessory"};
  Text Txt_MailItemName{this, "Txt_MailItemName"}, Txt_ItemHairMan{this, "Txt_ItemHairMan"};
  Text Txt_MailItemHairMan{this, "Txt_MailItemHairMan"}, Txt_MailItemDate{this, "Txt_MailItemDate"};
};
