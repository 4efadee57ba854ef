// Tests the screens of the profile, the friends and the red envelopes. Uses the game's real layouts.
#include "data/UserDataManagerServer.h"
#include "data/account.h"
#include "data/login_state.h"
#include "data/lord.h"
#include "engine/input.h"
#include "handlers_fixture.h"
#include "net/send.h"
#include "protocol/core/Info.h"
#include "protocol/core/player_flags.h"
#include "protocol/social/Friend.h"
#include "sdk/platform/PlatformServices.h"
#include "stores/RedEnvelopeData.h"
#include "tables_fixture.h"
#include "tools/standins/standins.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace {

// The tests rely on both values set here: "old" counts as the current motto, and envelopes owned
// by player 7 count as the player's own.
class Social : public WithHandlers {
protected:
  Social() {
    UserDataManagerServer::SetUserInfoBase({.Puid = 7, .Name = "关银屏"});
    UserDataManagerServer::SetUserInfoMisc({.Signature = "old"});
  }
  static Node& open(const std::string& name) {
    MainManager::UI().OpenUI(name, EUIOderType::StackUI);
    frames(3);
    return *MainManager::UI().GetTargetUI(name)->mUIShowObj;
  }
};

TEST_F(Social, AMottoIsSentOnlyIfItFitsAndHasChanged) {
  // This value limits the motto to three UTF-16 units: 青龙刀 has exactly three and is sent, while
  // 青龙𠀀 has 2 + 2 = 4.
  giveTable("GlobalConfig", R"(["8"] = {Id = 8, Value = "3"})");
  auto& field = *open("Page_PersonInformation").findDeep("Ipt_signature")->get<ui::Input>();
  // Returns whether ending the input sent anything. A sent motto is confirmed at once, so that it
  // becomes the current one. Without this answer, "old" would still be current at the third check
  // and wouldn't be sent.
  const auto sends = [&](const std::string& motto) {
    sent.clear();
    field.setText(motto);
    field.ended(motto);
    if (sent.empty()) return false;
    receive(G2C_Info_ChangeSignature{motto});
    return true;
  };
  EXPECT_FALSE(sends("old"));
  EXPECT_TRUE(sends("青龙刀"));
  EXPECT_TRUE(sends("old"));
  EXPECT_FALSE(sends("青龙𠀀"));  // too long, because 𠀀 needs two UTF-16 units
}

TEST_F(Social, ABoundGuestAccountIsntOfferedBindingAgain) {
  platform().accounts = standIns::accounts();
  platform().accounts->login(IDPCode::Guest, [](int) {});
  UIDataManager::mIsGuest = true;
  const auto& profile = open("Page_PersonInformation");
  auto& bind = *profile.findDeep("Btn_ConnectAccount");
  const auto& change = *profile.findDeep("Btn_ChangeAccount");
  EXPECT_TRUE(bind.active() && !change.active());
  input().tap(bind);
  frames(10);
  EXPECT_TRUE(!bind.active() && change.active());
  // The flag is static and would otherwise stay set for later tests. A failed EXPECT_TRUE doesn't
  // stop the test, so this line runs even then.
  UIDataManager::mIsGuest = false;
}

// If the answers to the player's changes were lost, open screens must show the data that arrives with the next login.
TEST_F(Social, TheProfileUpdatesEvenIfAnswersWereLost) {
  const auto& profile = open("Page_PersonInformation");
  RedEnvelopeData::Instance().SetRedEnvelopeState(TakeOrSendMoney::SendMoneyUi);
  for (const auto* window : {"Page_ChangeName", "Page_TakeOrSendMoney"}) MainManager::UI().open(window);
  frames(3);
  // No other message brings the new data. The name differs from the fixture's 关银屏, so the window
  // for changing it has to close, while the form for sending money stays open and must show the
  // new 300.
  UserDataManagerServer::SetUserInfoGetAll(
      {.InfoBase = {.Puid = 7, .Name = "关三姐", .Gem = 300}, .InfoMisc = {.Signature = "new"}});
  frames(3);
  EXPECT_EQ(profile.findDeep("Txt_signature")->get<ui::Text>()->text(), "new");
  EXPECT_FALSE(MainManager::UI().isOpen("Page_ChangeName"));
  const auto& form = *MainManager::UI().GetTargetUI("Page_TakeOrSendMoney")->mUIShowObj;
  EXPECT_EQ(form.findDeep("Txt_MyMoneyNum")->get<ui::Text>()->text(), "300");
}

TEST_F(Social, TagsInAnotherPlayersMottoShowAsText) {
  const auto& screen = open("Page_Friend");
  const std::string loud = "<size=99>a</size>";
  receive(G2C_Info_PlayerData{.PlayerInfo = {.Puid = 8, .Name = loud, .Signature = loud, .GuildName = loud}});
  for (const auto* name : {"Txt_name", "Txt_PersonalSignature", "Txt_Force"}) {
    auto& text = *screen.findDeep("Tran_Card")->findDeep(name)->get<ui::Text>();
    // If the tags were read as markup, the width would be that of a single large "a", and setting
    // the same string as plain text would change it. Equal widths mean that the tags are shown
    // literally.
    const float width = text.preferredWidth();
    text.setPlain(loud);
    EXPECT_EQ(text.preferredWidth(), width) << name;
  }
}

TEST_F(Social, NewFriendsAndRequestsShowImmediately) {
  const auto& screen = open("Page_Friend");
  const auto& nobody = *screen.findDeep("Txt_Empty");
  EXPECT_FALSE(nobody.active());  // the list of friends hasn't arrived yet
  // An empty list differs from a missing one: only this answer tells that the player has no
  // friends.
  receive(G2C_Friend_List{});
  EXPECT_TRUE(nobody.active());
  receive(G2C_Friend_List{.ListItem = {{.Uid = 8, .Name = "孙尚香"}}});
  EXPECT_FALSE(nobody.active());
  frames(2);
  EXPECT_EQ(screen.findDeep("Txt_Num")->get<ui::Text>()->text().substr(0, 2), "1/");

  // Returns how many times the list of requests is asked for after a push with the given flag.
  const auto asks = [&](bool somebody) {
    auto misc = lordMisc();
    misc.set(EFlagBool::好友提示, somebody);
    sent.clear();
    receive(G2C_Info_PushAll{.InfoBase = lord(), .InfoMisc = misc});
    return std::ranges::count(sent, "C2G_FRIEND_LISTAPPLY");
  };
  // The flag triggers a request when it becomes set. The second push repeats the same value, so
  // nothing is sent.
  EXPECT_EQ(asks(true), 1);
  EXPECT_EQ(asks(true), 0);
}

TEST_F(Social, TheAwardsForInvitationsOpenOnlyByARefresh) {
  giveTable("ConfigFriendAward", R"(["1"] = {Id = 1, Condition = 3, Desc = "invite {0}"})");
  const auto& screen = open("Page_Friend");
  EXPECT_FALSE(screen.findDeep("Btn_InviteFriend")->active() || screen.findDeep("Tran_Friend_InviteFriend")->active());
  MainManager::UI().refreshUI("Page_Friend", 5);
  frames(2);
  EXPECT_EQ(screen.findDeep("Sol_Friend_InviteFriend(Clone)")->find("Txt_AwardConditions")->get<ui::Text>()->text(), "invite 3");
}

TEST_F(Social, RedEnvelopesAreSortedIntoListsUntilLogout) {
  const auto envelope = [](std::int64_t id, std::int64_t owner, int state) {
    return CLS_RedPacketsInfo{.RedPacketsID = id, .Owner = {.PlayerID = owner}, .State = state};
  };
  using Ids = std::vector<std::int64_t>;
  const auto ids = [](const RedEnvelopeData::Envelopes& list) {
    Ids all;
    for (const auto& each : list) all.push_back(each->RedPacketsID);
    return all;
  };
  receive(G2C_Red_Packet_List{.Info = {envelope(1, 7, 2), envelope(2, 7, 1), envelope(3, 8, 1), envelope(4, 7, 3)}});
  EXPECT_EQ(ids(RedEnvelopeData::Instance().UnionRedEnvelope), (Ids{4, 3, 2, 1}));
  // The player's own envelopes, after a row with id 0 that isn't an envelope. The state decides
  // the order: 2 has state 1, 4 has state 3, and 1 has state 2. Envelope 3 is absent because
  // player 8 owns it.
  EXPECT_EQ(ids(RedEnvelopeData::Instance().ThisRedEnvelope), (Ids{0, 2, 4, 1}));
  // Only envelopes in state 1, no matter who owns them, with the higher id first.
  EXPECT_EQ(ids(RedEnvelopeData::Instance().NewRedEnvelope), (Ids{3, 2}));
  forgetAccount();
  EXPECT_TRUE(RedEnvelopeData::Instance().NewRedEnvelope.empty());
}

TEST_F(Social, AnExpiredEnvelopeIsRemovedFromAllLists) {
  auto& data = RedEnvelopeData::Instance();
  data.OpenRedEnvelopeBigUi = true;
  receive(G2C_Red_Packet_List{.Info = {{.RedPacketsID = 1, .Owner = {.PlayerID = 7}, .State = 2}}});
  // The answer below sets no id, so the request must come first: it tells which envelope is gone.
  send(C2G_Red_Packet_Info{.RedPacketsID = 1});
  receive(G2C_Red_Packet_Info{.Error = RedPacketError::gone});
  EXPECT_EQ(data.ThisRedEnvelope.size(), 1u);  // the remaining row isn't an envelope; a tap on it lets the player send one
  EXPECT_TRUE(data.UnionRedEnvelope.empty());
}

// A player can open only a limited number of envelopes per day. After he has reached this limit, each new envelope makes the
// client request the list again, because a new day may have begun.
TEST_F(Social, TheListRefreshesForANewEnvelopeAfterTheDailyLimit) {
  auto& data = RedEnvelopeData::Instance();
  receive(G2C_Get_Red_Packet{.GetMax = 1});
  sent.clear();
  receive(G2C_Red_Packet_Receive{{.RedPacketsID = 2, .State = 1}});
  EXPECT_EQ(sent, Names{"C2G_RED_PACKET_LIST"});
  receive(G2C_Red_Packet_List{.Info = {{.RedPacketsID = 2, .State = 1}}});
  // Envelope 2 arrived twice, first as news and then in the list, but must be stored once.
  EXPECT_EQ(data.NewRedEnvelope.size(), 1u);
}

}  // namespace
