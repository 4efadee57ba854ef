#pragma once
// The open mail, on the right of the mailbox.
#include "features/social/mail/MailBattle.h"
#include "features/social/mail/MailScout.h"
#include "ui/Rows.h"

class MailReader : public UIBase {
public:
  void ReadMail(const CLS_MailInfoDetails& content, bool got);  // `got`: what was attached has been taken
  void close() { node().setActive(false); }
  std::int64_t Mail_Delete_Id = 0;  // the mail that is open, or was last

  Button Btn_DelMail{this, "Tran_Buttons/Btn_DelMail"}, Btn_GetAword{this, "Tran_Buttons/Btn_GetAword"};

protected:
  void OnLoadedUIObj() override { close(); }

private:
  Text Txt_MailName{this, "Tran_MailMain/Txt_MailName"}, Txt_HairMan{this, "Tran_MailMain/Tran_From/Txt_HairMan"};
  Control<MailBattle> Tran_WarInfo{this, "Tran_WarInfo"};
  ScrollRect Tran_Body{this, "Tran_Body"};
  Text Txt_Mainbody{this, "Tran_Body/Tran_Text/Txt_Mainbody"};
  Control<MailScout> Tran_Detect{this, "Tran_Detect"};
  Text Txt_Tips{this, "Txt_Tips"}, Txt_Award{this, "Txt_Award"};
  Tran Tran_Awards{this, "Tran_Awards"};
  RowTemplate<SolAwordItem> Sol_AwordItem{this, "Tran_Awards/Tran_Aword/Sol_AwordItem"};
  Rows<SolAwordItem> Icon_Item{Sol_AwordItem};
  Text Txt_GetAwardname{this, "Tran_Buttons/Btn_GetAword/Txt_GetAwardname"};

  void showAwards(std::vector<CLS_AwardItem> awards, bool lost, bool got);
};
