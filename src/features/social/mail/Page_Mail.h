#pragma once
// Screen of the mailbox. All its tabs show the same list of mails. The screen requests the list again when mails arrive or are
// deleted, and when the player claims attachments.
#include "features/social/mail/MailReader.h"
#include "features/social/mail/SolMailItem.h"
#include "layouts/Page_Mail.h"
#include "ui/ChoiceList.h"

class Page_Mail : public layout::Page_Mail<> {
protected:
  void OnLoadedUIObj() override;

private:
  struct Tab {
    Tab(UIBase* owner, std::string_view toggle, std::string_view caption, bool canClear)
        : toggle(owner, toggle), caption(owner, caption), canClear(canClear) {}
    Toggle toggle;
    Text caption;
    bool canClear;  // true if the tab has buttons to claim all attachments and to delete read mails
  };
  Tab inbox{this, "Tran_ui_l/Tran_Tabs/Tog_Inbox", "Tran_ui_l/Tran_Tabs/Tog_Inbox/Txt_Inboxname", true};
  Tab system{this, "Tran_ui_l/Tran_Tabs/Tog_System", "Tran_ui_l/Tran_Tabs/Tog_System/Txt_Systemname", true};
  Tab saved{this, "Tran_ui_l/Tran_Tabs/Tog_Collection", "Tran_ui_l/Tran_Tabs/Tog_Collection/Txt_Collectionname", false};
  Widget<MailReader> reader{this, "Tran_ui_r/MailReader"};

  ChoiceList<SolMailItem, CLS_MailInfo, &CLS_MailInfo::Id> mails{*this, Tran_Scroll, Sol_MailItem};  // the open mail is chosen
  bool ChangePage = false;   // true: open the tab with system mails when the list arrives, because a link leads there
  std::int32_t unread_ = 0;  // last known number of unread mails

  void GetMailList(const G2C_Mail_List& answer);
  void TogBtnClick();
  void showRedDot();
  const CLS_MailInfo* find(std::int64_t id) const;

  void setRead(std::int64_t id);  // shows that the player has read this mail
  void ItemOnClick(std::int64_t id);
  void closeMail();
  void DelMail();
  void GetAword();
  void GetAll();
  void DeleteRead();
  void changed();  // closes the open mail and requests the list again
};
