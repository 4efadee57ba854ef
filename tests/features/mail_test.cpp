// Tests the mailbox. Uses the game's real layouts and texts.
#include "handlers/Mail.h"

#include "app/MessageDispatcher.h"
#include "data/UserDataManagerServer.h"
#include "engine/input.h"
#include "features/social/mail/MailReader.h"
#include "features/social/mail/SolMailItem.h"
#include "handlers_fixture.h"
#include "net/NetWrapper.h"
#include "ui/Com_ScrollComponent.h"
#include "ui/UIManager.h"

namespace {

using enum EMailType;

class Mailbox : public WithHandlers {
protected:
  // The id 7 matters later: the test of the reports uses the same number for the player's own side
  // in a battle. The returned node belongs to the page, so it must not be used after the page is
  // closed.
  Node& open() {
    UserDataManagerServer::SetUserInfoBase({.Puid = 7, .Name = "关银屏"});
    MainManager::UI().OpenUI("Page_Mail", EUIOderType::StackUI);
    frames(3);
    return *MainManager::UI().GetTargetUI("Page_Mail")->mUIShowObj;
  }
  // Dispatches the event with the list directly, without a request before it. The frames let the
  // rows be built before a test looks at them.
  static void list(std::vector<CLS_MailInfo> mails) {
    MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Mail_List_Event, G2C_Mail_List{std::move(mails)});
    frames(2);
  }
  static void read(const CLS_MailInfoDetails& mail) {
    MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Mail_Read_Event, G2C_Mail_Read{mail.Id, mail});
    frames(2);
  }
  // A name that doesn't exist counts as not seen, just like an inactive node.
  static bool seen(const Node& screen, std::string_view name) {
    const auto* node = screen.findDeep(name);
    return node && node->active();
  }
  // The named node must exist and carry a text, since neither is checked.
  static std::string text(const Node& screen, std::string_view name) { return screen.findDeep(name)->get<ui::Text>()->text(); }
};

TEST_F(Mailbox, UnreadMailsComeFirstThenTheNewest) {
  const auto& screen = open();
  list({{.Id = 1}, {.Id = 2, .Readed = true}, {.Id = 3}, {.Id = 4, .Readed = true}});
  std::vector<std::int64_t> shown;
  // open() returns a node that isn't const, so removing the const here is allowed.
  const_cast<Node&>(screen).visit([&](const Node& node) {
    if (const auto* row = node.get<SolMailItem>(); row && node.active()) shown.push_back(row->Id);
  });
  // Mails 1 and 3 are unread and come first. Within each half the higher id counts as the newer
  // mail, which gives 3, 1 and then 4, 2.
  EXPECT_EQ(shown, (std::vector<std::int64_t>{3, 1, 4, 2}));
  EXPECT_TRUE(seen(screen, "Img_SystemRed"));
  list({});
  EXPECT_TRUE(seen(screen, "Txt_NoMail"));
  EXPECT_FALSE(seen(screen, "Btn_OneKeyGet") || seen(screen, "Img_SystemRed"));
}

TEST_F(Mailbox, TheOpenMailStaysMarkedInSightWhenNewMailsArrive) {
  const auto& screen = open();
  std::vector<CLS_MailInfo> mails{{.Id = 1, .Readed = true}, {.Id = 2, .Readed = true}};
  list(mails);
  EXPECT_FALSE(seen(screen, "Img_MailItemSelected"));
  read({.Id = 2, .MailInfo = {.Id = 2}});
  while (mails.size() < 30) mails.push_back({.Id = std::int64_t(mails.size()) + 1});
  // The 28 added mails are unread and go above the two read ones, so mail 2 drops from the first
  // place to the 29th. The list has to scroll to keep its row in sight, and no other row may be
  // marked.
  list(mails);
  std::vector<std::int64_t> marked;
  const_cast<Node&>(screen).visit([&](const Node& node) {
    if (const auto* row = node.get<SolMailItem>(); row && seen(node, "Img_MailItemSelected")) marked.push_back(row->Id);
  });
  EXPECT_EQ(marked, std::vector<std::int64_t>{2});
}

TEST_F(Mailbox, MailsStayAtTheirPlacesWhileNewOnesArrive) {
  const auto& screen = open();
  std::vector<CLS_MailInfo> mails;
  for (int id = 1; id <= 30; ++id) mails.push_back({.Id = id, .Readed = true});
  receive(G2C_Mail_List{mails});
  frames(2);
  // Looks only at active rows. If the mail has been scrolled out of sight and has no row, value()
  // throws and the test fails.
  const auto heightOf = [&](std::int64_t id) {
    std::optional<float> found;
    const_cast<Node&>(screen).visit([&](const Node& node) {
      if (const auto* row = node.get<SolMailItem>(); row && node.active() && row->Id == id) found = node.worldPosition().y;
    });
    return found.value();
  };
  // The list arrives as the answer to a request in the background, as if the mailbox were
  // refreshed while the player reads.
  const auto refresh = [&] {
    sendInBackground(C2G_Mail_List{});
    receive(G2C_Mail_List{mails});
    frames(2);
  };
  const auto expectStaysWhenOthersArrive = [&](std::int64_t id) {
    const auto before = heightOf(id);
    mails.push_back({.Id = std::int64_t(mails.size()) + 1});
    refresh();
    EXPECT_FLOAT_EQ(heightOf(id), before);
  };
  // The newest mail, 30, is at place 0, so place 20 is mail 10, which the next check follows.
  const_cast<Node&>(screen).getBelow<Com_ScrollComponent>()->reveal(20);
  frames(2);
  expectStaysWhenOthersArrive(10);  // he reads the titles of older mails
  read({.Id = 28, .MailInfo = {.Id = 28}});
  expectStaysWhenOthersArrive(28);  // he reads this mail

  for (const int id : {1, 2}) read({.Id = id, .MailInfo = {.Id = id}});  // the first of them scrolls to the end of the list
  const auto before = heightOf(2);
  // Removes mail 32, the second of the two added above. It stood above mail 2, so without a
  // correction of the scroll position mail 2 would move up by one row.
  mails.pop_back();
  refresh();
  EXPECT_FLOAT_EQ(heightOf(2), before) << "a mail above it has disappeared";
}

TEST_F(Mailbox, AMailStaysReadIfAnOlderListArrivesAfterTheTap) {
  const auto& screen = open();
  list({{.Id = 1}});
  input().tap(*screen.findDeep("Sol_MailItem(Clone)"));
  frames(2);
  EXPECT_FALSE(seen(screen, "Img_SystemRed"));
  // This list lacks Readed, as one made before the tap would. The red dot must still be off after
  // the answer to the tap.
  list({{.Id = 1}});
  read({.Id = 1, .MailInfo = {.Id = 1, .Readed = true}});
  EXPECT_FALSE(seen(screen, "Img_SystemRed"));
}

TEST_F(Mailbox, ADeletedMailIsClosed) {
  const auto& screen = open();
  list({{.Id = 1}, {.Id = 2}});
  read({.Id = 2, .MailInfo = {.Id = 2}});
  // Mail 2 is still in this list, so its text stays. The next list lacks it, which closes the
  // text.
  list({{.Id = 2}});
  EXPECT_TRUE(seen(screen, "Txt_Mainbody"));
  list({{.Id = 1}});
  EXPECT_FALSE(seen(screen, "Txt_Mainbody"));
}

TEST_F(Mailbox, OneButtonClaimsAllAwards) {
  auto& claimAll = *open().findDeep("Btn_OneKeyGet");
  // Requests from opening the page are cleared before the tap, so the result holds only what the
  // tap has caused. If the award is already claimed, nothing may be sent.
  const auto requestsAfterTap = [&](bool claimed) {
    list({{.Id = 1}, {.Id = 2, .HasAttachments = true, .Got = claimed}});
    sent.clear();
    input().tap(claimAll);
    frames(2);
    return sent;
  };
  EXPECT_EQ(requestsAfterTap(true), Names{});
  EXPECT_EQ(requestsAfterTap(false), Names{"C2G_MAIL_GETALL"});
  receive(G2C_Mail_GetAll{{{.Type = EAwardType::元宝, .Count = 5}}});
  frames(4);
  EXPECT_TRUE(MainManager::UI().checkTargetUIActive("Page_General_Award"));
  // After the awards have arrived, the client asks for the list again to learn which mails are now
  // claimed.
  EXPECT_EQ(sent.back(), "C2G_MAIL_LIST");
}

TEST_F(Mailbox, MailsWithUnclaimedAwardsCantBeDeleted) {
  const auto& screen = open();
  const CLS_MailInfo mail{.Id = 1, .HasAttachments = true, .Readed = true};
  list({mail});
  read({.Id = 1, .MailInfo = mail, .listAward = {{.Type = EAwardType::元宝, .Count = 1}}});
  for (const char* button : {"Btn_DelMail", "Btn_OneKeyDelete"}) {
    sent.clear();
    input().tap(*screen.findDeep(button));
    // The confirmation makes sure that a deletion doesn't merely wait behind a question. Nothing
    // may be sent even after the player agrees.
    confirm();
    EXPECT_EQ(sent, Names{}) << button;
  }
}

// Each of these mails contains a battle report and a scouting report. The mail's type decides which of the two is shown, if any.
TEST_F(Mailbox, EachKindOfReportShowsOnlyItsOwnParts) {
  const auto& screen = open();
  // The side with the player's id 7 is his own. He has lost 30 wood, which may show up only in the
  // report of a failed defence.
  const CLS_MailInfoBattleRole own{.Uid = 7, .Name = "关银屏", .Soldier = 0, .LostWood = 30},
      other{.Uid = 8, .Soldier = 100, .SoldierAlive = 50};
  const auto mail = [&](EMailType type, bool attacks = true) {
    CLS_MailInfoDetails mail{.Id = 1, .MailInfo = {.Id = 1, .MailType = type}};
    // The attacker comes first in a battle, so swapping the two sides makes the player the
    // defender.
    mail.ListBattle = {attacks ? CLS_MailInfoBattle{own, other} : CLS_MailInfoBattle{other, own}};
    mail.ListScout = {{.ScoutLevel = 1, .Soldier = 300, .CombatPower = 900}};
    return mail;
  };
  const struct {
    CLS_MailInfoDetails mail;
    bool battle, lost, scouts, nothing;
  } cases[]{
      {mail(系统邮件), false, false, false, false},
      {mail(战报邮件征讨匪寇失败, false), true, false, false, false},   // bandits take no resources
      {mail(战报邮件流亡军防守失败, false), true, true, false, false},  // a failed defence costs resources
      {mail(战报邮件流亡军进攻失败), true, false, false, true},         // a failed attack costs no resources
      {mail(侦查邮件侦查成功), false, false, true, false},
  };
  for (const auto& each : cases) {
    // All these mails have the same id and are read on the same open page, so parts left over from
    // the mail before would also fail the test.
    read(each.mail);
    // Adds the type to each failure message, because the checks below are the same for every case.
    SCOPED_TRACE(int(each.mail.MailInfo.MailType));
    EXPECT_EQ(seen(screen, "Tran_WarInfo"), each.battle);
    EXPECT_EQ(seen(screen, "Tran_Awards"), each.lost);
    EXPECT_EQ(seen(screen, "Tran_Detect"), each.scouts);
    EXPECT_EQ(seen(screen, "Txt_Tips"), each.nothing);
    EXPECT_FALSE(seen(screen, "Btn_GetAword"));
  }
  // The scouting report was the last case, so its numbers are still on the screen.
  EXPECT_EQ(text(screen, "Txt_Troops2"), "300");
  EXPECT_EQ(text(screen, "Txt_Power2"), "- -");  // the power is hidden, because ScoutLevel is below 2

  auto broken = mail(战报邮件流亡军防守失败);
  broken.ListBattle.clear();
  read(broken);  // a report without its battle data
  EXPECT_FALSE(seen(screen, "Tran_WarInfo"));
}

}  // namespace
