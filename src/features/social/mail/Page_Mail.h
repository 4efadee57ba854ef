#pragma once
// The mailbox. It lies on the servers: whatever the player does there, the list is asked for again.
#include "features/social/mail/MailReader.h"
#include "features/social/mail/SolMailItem.h"
#include "ui/ScrollList.h"

class Page_Mail : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_TopBg{this, "Tran_TopBg"};
  struct Tab {
    Tab(UIBase* owner, std::string_view toggle, std::string_view caption, bool canClear)
        : toggle(owner, toggle), caption(owner, caption), canClear(canClear) {}
    Toggle toggle;
    Text caption;
    bool canClear;  // with the buttons for all mails at once
  };
  Tab inbox{this, "Tran_ui_l/Tran_Tabs/Tog_Inbox", "Tran_ui_l/Tran_Tabs/Tog_Inbox/Txt_Inboxname", true};
  Tab system{this, "Tran_ui_l/Tran_Tabs/Tog_System", "Tran_ui_l/Tran_Tabs/Tog_System/Txt_Systemname", true};
  Tab saved{this, "Tran_ui_l/Tran_Tabs/Tog_Collection", "Tran_ui_l/Tran_Tabs/Tog_Collection/Txt_Collectionname", false};
  Image Img_SystemRed{this, "Tran_ui_l/Tran_Tabs/Tog_System/Img_SystemRed"};
  Button Btn_OneKeyDelete{this, "Tran_ui_l/Btn_OneKeyDelete"}, Btn_OneKeyGet{this, "Tran_ui_l/Btn_OneKeyGet"};
  Tran Tran_Scroll{this, "Tran_ui_l/Tran_Scroll"};
  RowTemplate<SolMailItem> Sol_MailItem{this, "Tran_ui_l/Sol_MailItem"};
  Text Txt_NoMail{this, "Tran_ui_l/Txt_NoMail"};
  Control<MailReader> reader{this, "Tran_ui_r/MailReader"};

  ScrollList<SolMailItem> mails{*this, Tran_Scroll, Sol_MailItem};
  std::vector<CLS_MailInfo> box;  // the unread ones first
  bool ChangePage = false;        // a link leads to the system's mails

  void GetMailList(const G2C_Mail_List& answer);
  void SetMailScroll(bool fromStart);
  void TogBtnClick();
  void showRedDot();
  const CLS_MailInfo* find(std::int64_t id) const;

  void ItemOnClick(const SolMailItem& row);
  void DelMail();
  void GetAword();
  void GetAll();
  void DeleteRead();
  void changed();  // by the servers
};
