/*
 * Connects the list of mails, the reader and the server. Taps and buttons send requests, and the
 * listeners registered in OnLoadedUIObj() apply the answers. Deleting, saving, sending and
 * claiming don't edit the list here: changed() closes the open mail and requests the whole list,
 * which GetMailList() sorts and puts into `mails`. Only the read mark is set at once, by
 * setRead(), without waiting for the server. `mails` is the shared state: the red dot, the bulk
 * buttons and the checks before a deletion are all derived from its entries.
 */
#include "features/social/mail/Page_Mail.h"

#include <algorithm>

#include "app/Util.h"
#include "app/prompt.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "features/social/mail/mail_kinds.h"
#include "handlers/Mail.h"
#include "net/current_request.h"
#include "protocol/core/player_flags.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"
#include "ui/chosen_tab.h"

static const Screen<Page_Mail> screen;

void Page_Mail::OnLoadedUIObj() {
  ShowTitle(*Tran_TopBg, "LangMail_01");
  mails.choosesFirst = mails.replacesLost = false;
  mails.fill = [this](SolMailItem& row, const CLS_MailInfo& mail, bool isOpen) {
    row.setData(mail, isOpen);
    // Copies the id, because setRead() replaces the entries while the tap is being handled, and
    // `mail` refers to one of them.
    row.tapped = [this, id = mail.Id] { ItemOnClick(id); };
  };
  for (const auto* tab : {&inbox, &system, &saved})
    tab->toggle->changed.add(scope(), [this](bool on) {
      // Switching tabs reports a change for the tab that goes off, too. Only the one that goes on
      // does the work.
      if (!on) return;
      closeMail();
      TogBtnClick();
      mails.open(mails.entries());
    });
  ChangePage = UIDataManager::takeLink().tab == "system";
  openTab(*this, {&system.toggle, &inbox.toggle, &saved.toggle});
  Txt_NoMail.setActive(false);
  Img_SystemRed.setActive(false);
  setOnClick([this] { DelMail(); }, reader->Btn_DelMail);
  setOnClick([this] { GetAword(); }, reader->Btn_GetAword);
  setOnClick([this] { GetAll(); }, Btn_OneKeyGet);
  setOnClick([this] { DeleteRead(); }, Btn_OneKeyDelete);

  listen([this](const G2C_Mail_List& answer) { GetMailList(answer); });
  listen([this](const G2C_Mail_Read& answer) {
    setRead(answer.Details.Id);  // again, because a list that was requested before the tap has arrived since
    const auto* mail = find(answer.Details.Id);
    // Looks at both sources, because either may know that the attachments are claimed. `mail` is
    // null if the list doesn't contain this mail. It has to be looked up after setRead(), which
    // replaces the entries.
    reader->ReadMail(answer.Details, answer.Details.MailInfo.Got || (mail && mail->Got));
    mails.choose(answer.Details.Id);
  });
  for (const auto* event :
       {DispatcherName::UI_G2C_Mail_Delete_Event, DispatcherName::UI_G2C_Mail_Save_Event, DispatcherName::UI_G2C_Mail_Send_Event})
    listen(event, [this] { changed(); });
  listen<G2C_Mail_DeleteReaded>([this] {
    prompt("LangIns_0222_34");
    changed();
  });
  listen([this](const G2C_Mail_Get& answer) {
    MainManager::OpenUI().OpenGeneralAward(answer.listAward);
    changed();
  });
  listen([this](const G2C_Mail_GetAll& answer) {
    MainManager::OpenUI().OpenGeneralAward(answer.listAward);
    changed();
  });
  // Has to be set before the listener exists, so that the first LordChanged is compared with the
  // real count and not with 0.
  unread_ = lordMisc()[EFlagInt::未读邮件数目];
  listen<LordChanged>([this] {  // requests the list again if there are more unread mails than before
    const auto unread = lordMisc()[EFlagInt::未读邮件数目];
    // Stores the new count in any case. From 3 to 5 requests the list; from 5 to 4 only stores 4,
    // so that a later 5 counts as new mail again.
    if (unread > std::exchange(unread_, unread)) GameMsgHandler::sendGetmaillist();
  });
  GameMsgHandler::sendGetmaillist();
}

void Page_Mail::closeMail() {
  reader->close();
  mails.chooseNone();
}

void Page_Mail::changed() {
  closeMail();
  GameMsgHandler::sendGetmaillist();
}

// Returns null for an unknown id. The pointer is valid only until the entries are replaced, so
// callbacks should keep the id instead.
const CLS_MailInfo* Page_Mail::find(std::int64_t id) const {
  const auto mail = std::ranges::find(mails.entries(), id, &CLS_MailInfo::Id);
  return mail == mails.entries().end() ? nullptr : &*mail;
}

// --- list ---------------------------------------------------------------------------------------------------------------

void Page_Mail::GetMailList(const G2C_Mail_List& answer) {
  // Refers to the entries still on screen. The sorting below needs their order, so mails.update()
  // has to come after it.
  const auto& before = mails.entries();
  // Reverses the server's order, then moves unread mails to the front without changing the order
  // within the two groups.
  std::vector<CLS_MailInfo> box(answer.ListMail.rbegin(), answer.ListMail.rend());
  std::ranges::stable_partition(box, [](const CLS_MailInfo& mail) { return !mail.Readed; });
  if (isBackgroundRefresh())  // new mails come first; the other mails keep their order
    std::ranges::stable_sort(box, {}, [&](const CLS_MailInfo& mail) {
      // Sorts by the old position, with -1 for unknown mails. If A, B were shown and the box is
      // now C, B, A, the keys are -1, 1, 0 and the result is C, A, B. Rows thus don't jump when a
      // mail has been read.
      const auto known = std::ranges::find(before, mail.Id, &CLS_MailInfo::Id);
      return known == before.end() ? -1 : known - before.begin();
    });
  mails.update(std::move(box));
  if (!mails.selected()) reader->close();
  showRedDot();
  // Resets the flag, so that only the first list after the link switches the tab and later ones
  // leave the player's choice alone.
  if (std::exchange(ChangePage, false)) system.toggle->setOn(true);
  // Needed even if the tab stays the same, because the bulk buttons depend on whether the list is
  // empty.
  TogBtnClick();
  Txt_NoMail.setActive(mails.entries().empty());
}

void Page_Mail::TogBtnClick() {
  for (const auto* tab : {&inbox, &system, &saved}) {
    const bool on = tab->toggle->on();
    tab->caption->setColor(TextColorManager::GetColorByIndex(on ? textColor::cream : textColor::gray));
    if (!on) continue;
    Btn_OneKeyDelete.setActive(tab->canClear && !mails.entries().empty());
    Btn_OneKeyGet.setActive(tab->canClear && !mails.entries().empty());
  }
}

void Page_Mail::showRedDot() {
  Img_SystemRed.setActive(std::ranges::any_of(mails.entries(), [](const CLS_MailInfo& mail) { return !mail.Readed; }));
}

// --- actions ------------------------------------------------------------------------------------------------------------

void Page_Mail::setRead(std::int64_t id) {
  // Works on a copy and hands it back through update(), so that the rows are filled again. An id
  // that isn't in the list changes no mail.
  auto box = mails.entries();
  for (auto& mail : box)
    if (mail.Id == id) mail.Readed = true;
  mails.update(std::move(box));
  showRedDot();
}

// Doesn't fill the reader. That happens when G2C_Mail_Read arrives with the details.
void Page_Mail::ItemOnClick(std::int64_t id) {
  setRead(id);
  mails.choose(id);
  GameMsgHandler::sendReadMail(id);
}

void Page_Mail::DelMail() {
  const auto id = reader->Mail_Delete_Id;
  const auto* mail = find(id);
  if (!mail) return reader->close();
  // Unclaimed attachments block the deletion, so that they aren't lost with the mail.
  if (holdsSomething(*mail)) return MainManager::UI().ShowPopUp("LangIns20190522_004");
  // Captures the id and not `mail`, because a new list may arrive while the question is open.
  MainManager::UI().ShowPopUp(Util::StringFormat("LangIns_0222_33", mail->Title), ePopUpType::TypeCancelOK,
                              [id] { GameMsgHandler::sendDeleteMail(id); });
}

void Page_Mail::GetAword() { GameMsgHandler::getAword(reader->Mail_Delete_Id); }

void Page_Mail::GetAll() {
  if (std::ranges::any_of(mails.entries(), holdsSomething)) GameMsgHandler::GetAll();
  else prompt("LangMail_09");
}

void Page_Mail::DeleteRead() {
  // A single read mail with unclaimed attachments blocks the whole deletion. Unread mails don't
  // matter here.
  if (std::ranges::any_of(mails.entries(), [](const CLS_MailInfo& mail) { return mail.Readed && holdsSomething(mail); }))
    return MainManager::UI().ShowPopUp("LangIns20190522_004");
  MainManager::UI().ShowPopUp("LangIns20190521_119", ePopUpType::TypeCancelOK, [] { GameMsgHandler::deleteRead(); });
}
