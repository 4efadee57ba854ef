#pragma once
// Shows the open mail on the right side of the mailbox.
#include "features/social/mail/MailBattle.h"
#include "features/social/mail/MailScout.h"
#include "layouts/MailReader.h"
#include "ui/Rows.h"

class MailReader : public layout::MailReader<> {
public:
  void ReadMail(const CLS_MailInfoDetails& content, bool got);  // `got`: the attachments were claimed
  void close() { node().setActive(false); }
  std::int64_t Mail_Delete_Id = 0;  // id of the mail that was opened last

protected:
  void OnLoadedUIObj() override { close(); }

private:
  Rows<SolAwordItem> Icon_Item{Sol_AwordItem};

  void showAwards(std::vector<CLS_AwardItem> awards, bool lost, bool got);
};
