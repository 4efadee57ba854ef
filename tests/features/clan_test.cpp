// Tests the client's data about clans, and the clan screens.
#include "app/DispatcherName.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "data/server_clock.h"
#include "data/tables/clans.h"
#include "engine/input.h"
#include "engine/ui/input.h"
#include "features/clan/Page_Clan.h"
#include "features/clan/SalaryAllotment.h"
#include "features/clan/clan_screens.h"
#include "features/unopened/clan/ClanManager.h"
#include "features/unopened/clan/city_rows.h"
#include "features/unopened/clan/static_rows.h"
#include "features/unopened/clan/team_rows.h"
#include "handlers/Guild.h"
#include "handlers_fixture.h"
#include "protocol/EProtocolResult.h"
#include "protocol/social/GuildSalary.h"
#include "sdk/IMManager.h"
#include "tables_fixture.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"

namespace {

// Plays the server for the client's clan data and clan screens. A test passes messages to receive
// and then checks the stored data, the open screens and the names of the requests in sent. Where
// screens are open, answer and tap also run frames and clear sent before they act, so sent holds
// just what that step has caused. Most tests start with player 7 as a member of clan 50, and
// belongTo moves him to another clan or, with 0, to none. The tests of impeachment and salary
// shares need no app and call the calculations directly.
constexpr std::int64_t me = 7, ownClan = 50;

// Adds the clan data to the handlers' fixture: its constructor puts the player into ownClan before
// each test, so a test about a player without a clan must begin with belongTo(0).
class Clan : public WithHandlers {
protected:
  Clan() { belongTo(ownClan); }

  // Replaces the whole record, so fields that aren't named here go back to their defaults. To
  // change a single field, copy the stored record first, as push does below.
  static void belongTo(std::int64_t clan) {
    UserDataManagerServer::SetUserInfoBase({.Puid = me, .StateId = 1, .Level = 40, .GuildUid = clan, .GuildOffice = 1});
  }
  // The capital is 102 unless a test needs another one to tell two clans apart.
  static G2C_Guild_ListDetails details(std::int64_t clan, std::int32_t capital = 102) {
    return {{.Uid = clan, .Name = "clan", .StateId = 1, .Level = 1, .CapitalCity = capital}};
  }
  // The check for an active screen comes first, because find can't be used on a closed one.
  static bool shows(std::string_view name, std::string_view screen = "Page_Clan") {
    return MainManager::UI().checkTargetUIActive(screen) && find(name, screen).active();
  }
  // Searches the whole screen by name rather than by path. The screen must be open and the name
  // must exist, since neither is checked.
  static Node& find(std::string_view name, std::string_view screen = "Page_Clan") {
    return *MainManager::UI().GetTargetUI(screen)->mUIShowObj->findDeep(name);
  }
  template <class Answer>
  void answer(const Answer& message) {
    // Requests that are still due from the previous step go out in these frames and are dropped by
    // the clear, so they don't mix with the reaction to the message.
    frames(4);
    sent.clear();
    receive(message);
    frames(4);
  }
  void tap(std::string_view name) {
    // Cleared before the tap, so a test that needs earlier requests must read them first.
    sent.clear();
    input().tap(find(name));
    frames(4);
  }
};

// Answers about clan 51 with capital 602 arrive under two reasons, and each time clan 50 and
// capital 102 must remain.
TEST_F(Clan, ViewingAnotherClanKeepsTheOwnClansData) {
  clan::data().SetClanDetails(ClanDetailsType::GetClanInfo);
  receive(details(ownClan));
  // The server's answer about another clan may arrive after the player has returned to his own clan.
  for (const auto reason : {ClanDetailsType::ClanView, ClanDetailsType::ThisClanOpen}) {
    clan::data().SetClanDetails(reason);
    receive(details(51, 602));
    EXPECT_EQ(clan::own().Uid, ownClan);
    EXPECT_EQ(UserDataManagerClient::GetClanDetail().GuildInfoDetails.Uid, ownClan);
    EXPECT_EQ(UserDataManagerClient::GetUserInfoBase()->MyCapitalCity, 102);
  }
  EXPECT_TRUE(clan::data().knowsOwnClan());
  belongTo(51);
  // The stored details still belong to clan 50 while the player is now in 51, so they no longer
  // count as his own.
  EXPECT_FALSE(clan::data().knowsOwnClan());
  UserDataManagerClient::Clear();
  EXPECT_FALSE(clan::data().thisClanDetails);
}

TEST_F(Clan, TheMemberListUpdatesTheCountAndTheLeader) {
  // Marks the next details as those of the player's own clan. The member list then has a stored
  // clan to update.
  clan::data().SetClanDetails(ClanDetailsType::GetClanInfo);
  receive(details(ownClan));
  const auto member = [](std::int64_t id, const char* name, EGuildOffice office) {
    return CLS_GuildMbsInfo{.PubPlayerBase = {.Puid = id, .Name = name, .GuildOffice = std::int32_t(office)}};
  };
  receive(G2C_Guild_ListMbs{{member(8, "刘备", EGuildOffice::诸侯), member(me, "关银屏", EGuildOffice::成员)}});
  // The details carried neither a count nor a leader. The count follows from the two entries, and
  // the leader is the member with the office 诸侯.
  EXPECT_EQ(clan::own().CountMember.Value, 2);
  EXPECT_EQ(clan::own().LeaderName, "刘备");
}

TEST_F(Clan, ListsOfClansUpdateTheAllies) {
  // Fetched once and used after both messages, so its answers must follow the current data and not
  // the state at this moment.
  const auto isAlly = clan::data().isAlly;
  receive(G2C_Guild_ListDiplomacy{{{.Uid = 51, .IsAlliance = true}, {.Uid = 52, .IsAlliance = true}, {.Uid = 53}}});
  EXPECT_TRUE(isAlly(51) && isAlly(52) && !isAlly(53));
  receive(G2C_Guild_SearchName{{{.Uid = 52}, {.Uid = 53, .IsAlliance = true}}});
  // The second list changes only the clans it names: 52 is no longer an ally, 53 becomes one, and
  // 51 isn't listed and stays.
  EXPECT_TRUE(isAlly(51) && !isAlly(52) && isAlly(53));
}

TEST_F(Clan, ApplicantsRefreshIfTheClanGetsFullWhileAcceptingAll) {
  // The answer below carries no action, so the client has to know from this request that it was
  // about accepting all.
  GameMsgHandler::SendRequestApplyAction(0, EHandleAction::同意全部);
  sent.clear();
  receive(G2C_Guild_ApplyAction{}, {.Result = EProtocolResult::势力人数已满});
  EXPECT_EQ(sent, Names{"C2G_GUILD_LISTAPPLY"});
}

TEST_F(Clan, CitiesAreGroupedByState) {
  // The state is the city's number divided by 100: 302 and 303 belong to state 3, and 102 to state
  // 1. City 302 comes twice, and its later entry must win without adding a third city to state 3.
  const std::vector<CLS_CityInfo4Guild> cities{{.Uid = 302}, {.Uid = 303}, {.Uid = 102}, {.Uid = 302, .LeaderName = "later"}};
  receive(G2C_Guild_ListCity{.ListCity = cities});
  const auto& states = clan::data().GetRegionalCityData();
  ASSERT_EQ(states.size(), 2u);
  // This grouping begins with the highest state, whereas Dic_NowCity below begins with the lowest.
  EXPECT_EQ(states.begin()->first, 3);
  EXPECT_EQ(states.at(3).size(), 2u);
  EXPECT_EQ(states.at(3).front().LeaderName, "later");

  auto& manager = ClanManager::Instance();
  manager.SortCity(cities);
  EXPECT_EQ(manager.Dic_NowCity.begin()->first, 1);
  EXPECT_EQ(manager.GetStateDic(3)->at(302).LeaderName, "later");
  // A state without cities gives an empty list, but an unknown state such as 99 gives null, so
  // callers must check the pointer.
  EXPECT_TRUE(manager.GetStateDic(2)->empty());
  EXPECT_FALSE(manager.GetStateDic(99));
}

TEST_F(Clan, OnlyTheNewestChestsAreKept) {
  // Sets the limit to two chests, one less than the message brings.
  giveTable("GlobalConfig", R"(["440"] = {GlobalId = 440, Value = "2"})");
  G2C_Guild_BoxInfo boxes;
  for (const auto& [id, expiry] : {std::pair{9, 300}, {4, 100}, {6, 200}}) boxes.BoxInfo.DictBox[id] = {.TicksExpire = expiry};
  receive(boxes);
  // The earliest of the three expiry times. It is known as soon as the message arrives, while the
  // surplus chest goes only with CheckCityBoxLength.
  EXPECT_EQ(clan::data().EndTime, 100);
  clan::data().CheckCityBoxLength();
  EXPECT_EQ(clan::data().DicBox().size(), 2u);
  // Chest 9 has the latest expiry, 300, and is the one that goes; 4 and 6 stay.
  EXPECT_FALSE(clan::data().DicBox().contains(std::int64_t(9)));
}

TEST_F(Clan, ProgressOfLevelAndLivenessIsCalculated) {
  giveTable("ConfigForceLevel", R"(["1"] = {Id = 1, exp = 100}, ["2"] = {Id = 2, exp = 250}, ["3"] = {Id = 3, exp = 0})");
  EXPECT_EQ(clan::LevelProgress({.Level = 1, .Exp = 30}).numbers(), "30/100");
  // The exp of a level is a running total, so progress counts from the end of the level before:
  // (160 - 100) / (250 - 100) is 0.4.
  EXPECT_FLOAT_EQ(clan::LevelProgress({.Level = 2, .Exp = 160}).share(), 0.4f);
  // An exp of 0 marks the last level. Its bar is full, and there is no division by a missing
  // range.
  EXPECT_FLOAT_EQ(clan::LevelProgress({.Level = 3, .Exp = 250}).share(), 1);

  giveTable("ConfigLiveness", R"(["1"] = {Id = 1, Score = 2, ScoreLimit = 20}, ["2"] = {Id = 2, Score = 5, ScoreLimit = 22})");
  giveTable("ConfigForceBox", R"(["1"] = {Id = 1, Score = 10}, ["2"] = {Id = 2, Score = 30}, ["3"] = {Id = 3, Score = 60})");
  const clan::Liveness lively({{1, {.Num = 4}}, {2, {.Num = 10}}});
  // Each activity gives its number times Score, up to ScoreLimit: 4 times 2 is 8, and 10 times 5
  // is 50, cut to 22. Together they make 30.
  EXPECT_EQ(lively.total, 30);
  // A tier is reached at exactly its score, so 30 reaches both 10 and 30. The 8 points in the next
  // check are below the first tier, which leaves tier null.
  EXPECT_EQ(lively.tiersReached, 2);
  EXPECT_EQ(clan::Liveness({{1, {.Num = 4}}}).tier, nullptr);
}

TEST_F(Clan, ChineseCharactersOfANameCountTwice) {
  giveTable("GlobalConfig", R"(["166"] = {GlobalId = 166, Value = "4"})");
  // All three names have a length of 4: four letters, two Chinese characters, or one character and
  // two letters. Null means that the name is valid.
  for (const auto* name : {"abcd", "桃园", "桃ab"}) EXPECT_EQ(clan::nameError(name), nullptr) << name;
  for (const auto* name : {"abcde", "桃园a"}) EXPECT_STREQ(clan::nameError(name), "LangIns_283") << name;
  EXPECT_STREQ(clan::nameError(""), "LangIns_282");
}

TEST(ClanImpeachment, EachMemberSeesOnlyHisPossibleActions) {
  using enum EGuildImpeachState;
  using enum clan::Impeaching::Offer;
  constexpr std::int64_t leader = 1, other = 2;
  // Each case is seen by player 7, who is neither the leader 1 nor the other member 2. An
  // initiator of 0 means that nobody has started. The offer depends on the supporters as well: an
  // initiator who is in their list gets Nothing, and one who isn't gets Barred. running is true
  // exactly in the cases with the state 弹劾中.
  const struct {
    EGuildImpeachState state;
    std::int64_t initiator;
    std::vector<std::int64_t> supporters;
    clan::Impeaching::Offer offer;
    bool running;
  } cases[]{
      {不可弹劾, 0, {me}, Barred, false},           {可弹劾, 0, {}, Start, false},       {弹劾中, other, {other}, Second, true},
      {弹劾中, other, {other, me}, Seconded, true}, {弹劾中, me, {me}, Nothing, true},   {弹劾中, me, {}, Barred, true},
      {弹劾中, leader, {me}, Seconded, true},       {可弹劾, leader, {}, Barred, false},
  };
  for (const auto& known : cases) {
    const auto seen = clan::Impeaching::seenBy(
        me,
        {.LeaderPuid = leader, .ImpeachState = known.state, .ImpeachPuid = known.initiator, .ListImpeachPuid = known.supporters});
    // Comparing pairs puts both values into one failure message, and the distance from the start
    // of the array gives the number of the case.
    EXPECT_EQ(std::pair(seen.offer, seen.running), std::pair(known.offer, known.running)) << "case " << &known - cases;
  }
}

TEST(ClanSalaries, SharesAddUpToAtMostAllTheGold) {
  // The amounts include one too small for a whole share, one that a float can't hold exactly, and
  // one whose product with a percentage doesn't fit into 32 bits.
  for (const std::int64_t gold : {2, 999, 16'777'219, 2'000'000'001}) {
    SalaryAllotment allotment;
    allotment.setGold(gold);
    allotment.give(1, 33);
    allotment.give(2, 33);
    allotment.give(3, 45);
    // 33 and 33 are already given, so the wish for 45 is cut to the remaining 34.
    EXPECT_EQ(allotment.of(3).percent, 34);
    EXPECT_EQ(allotment.gold(), gold);
    allotment.give(4, 0);
    EXPECT_EQ(allotment.of(4).gold, 0);
    allotment.give(1, 13);
    // 13, 33 and 34 percent are taken by the others, which leaves 20.
    EXPECT_EQ(allotment.leftFor(4), 20);
    // Fractions are dropped: 13 percent of 999 is 129.87 and gives 129, and 13 percent of 2 gives
    // 0.
    EXPECT_EQ(allotment.of(1).gold, gold * 13 / 100);
  }
}

TEST_F(Clan, BackReturnsToTheMainTabUnlessALinkOpenedTheTab) {
  MainManager::OpenUI().OpenClan();
  answer(details(ownClan));
  // The shop's answer takes the screen away from the main tab. The first Back therefore asks for
  // the details again, and only the second one closes the screen.
  answer(G2C_Guild_ShopInfo{});
  tap("Img_BackBtn");
  EXPECT_EQ(sent, Names{"C2G_GUILD_LISTDETAILS"});
  answer(details(ownClan));
  tap("Img_BackBtn");
  ASSERT_FALSE(MainManager::UI().checkTargetUIActive("Page_Clan"));
  frames(10);

  MainManager::Goto().OnGoTo("Function_guild_seizecity_incom");
  answer(details(ownClan));
  // The link still waits for the clan's details before it asks for the cities that its tab shows.
  EXPECT_EQ(sent, Names{"C2G_GUILD_LISTCITY"});
  answer(G2C_Guild_ListCity{});
  EXPECT_TRUE(shows("Tran_CityReturns"));
  tap("Img_BackBtn");
  EXPECT_FALSE(MainManager::UI().checkTargetUIActive("Page_Clan"));
}

// A player without a clan sees the list of clans. After he has joined a clan, he must see his clan when he returns to the clan
// screen.
TEST_F(Clan, AfterJoiningTheClanListDoesntOpenAgain) {
  belongTo(0);
  MainManager::OpenUI().OpenClan();
  answer(G2C_Guild_List{});
  EXPECT_TRUE(shows("Tran_Clan_JoinIn"));
  belongTo(ownClan);
  // Stacked over the clan screen, so closing it brings the player back to a screen that was opened
  // when he had no clan.
  MainManager::UI().OpenUI("Page_ClanSalary", EUIOderType::StackUI);
  frames(10);
  sent.clear();
  MainManager::UI().CloseUI("Page_ClanSalary");
  frames(4);
  EXPECT_EQ(std::ranges::count(sent, "C2G_GUILD_LIST"), 0);
  answer(details(ownClan));
  EXPECT_TRUE(shows("Tran_Clan_Main"));
}

TEST_F(Clan, TheOpenScreenChangesWhenThePlayerIsAcceptedOrExpelled) {
  // Copies the stored record and changes the clan alone, as the server does when it accepts or
  // expels a player. The request counts after a push cover that push alone.
  const auto push = [this](std::int64_t clan) {
    auto lord = *UserDataManagerClient::GetUserInfoBase();
    lord.GuildUid = clan;
    sent.clear();
    receive(G2C_Info_PushAll{.InfoBase = lord});
  };
  belongTo(0);
  MainManager::OpenUI().OpenClan();
  answer(G2C_Guild_List{});
  frames(15);
  tap("Btn_Clan_Create");
  find("Ipt_Clan_Create").get<ui::Input>()->setText("taken");
  tap("Btn_Clan_Create_Create");
  receive(G2C_Guild_Create{}, {.Result = EProtocolResult::失败});
  frames(125);               // after a refusal, open screens refresh within four seconds
  answer(G2C_Guild_List{});
  EXPECT_TRUE(shows("Btn_Clan_Create_Create"));
  // The refreshed clan list must not wipe the name that the player is typing.
  EXPECT_EQ(find("Ipt_Clan_Create").get<ui::Input>()->text(), "taken");
  answer(G2C_Guild_Create{});
  EXPECT_FALSE(shows("Btn_Clan_Create_Create"));
  EXPECT_EQ(sent, Names{});  // the server may send the id of the new clan after this answer
  push(ownClan);
  // Exactly one request: the new clan's id alone switches the screen, without a second request
  // from the earlier answer.
  EXPECT_EQ(std::ranges::count(sent, "C2G_GUILD_LISTDETAILS"), 1);
  answer(details(ownClan));
  EXPECT_TRUE(shows("Tran_Clan_Main"));
  push(0);
  EXPECT_EQ(std::ranges::count(sent, "C2G_GUILD_LIST"), 1);

  push(ownClan);
  MainManager::UI().open("Page_ClanAffairs");
  frames(10);
  EXPECT_NE(MainManager::UI().GetTargetUI("Page_ClanAffairs"), nullptr);
  push(0);
  // Screens that only make sense for members close by themselves when the clan is gone.
  EXPECT_EQ(MainManager::UI().GetTargetUI("Page_ClanAffairs"), nullptr);
}

TEST_F(Clan, AfterAReconnectionAnExpelledPlayerNoLongerSeesTheClan) {
  auto& chat = MainManager::Im();
  chat.guildeMessage = {{.text = "attack"}};
  MainManager::UI().open("Page_ClanAffairs");
  frames(10);
  // The full data after a reconnection names the same clan, so the open screen stays. The next
  // message leaves the clan out, which must close the screen and empty the clan's chat.
  receive(G2C_Info_GetAll{.InfoBase = {.Puid = me, .GuildUid = ownClan}});
  EXPECT_NE(MainManager::UI().GetTargetUI("Page_ClanAffairs"), nullptr);
  receive(G2C_Info_GetAll{.InfoBase = {.Puid = me}});
  EXPECT_EQ(MainManager::UI().GetTargetUI("Page_ClanAffairs"), nullptr);
  EXPECT_TRUE(chat.guildeMessage.empty());
}

TEST_F(Clan, ANewOfficeDoesntReturnThePlayerToThePanelThatHeHasLeft) {
  MainManager::OpenUI().OpenClan();
  answer(details(ownClan));
  frames(15);
  tap("Btn_Clan_Main_Memeber");
  answer(G2C_Guild_ListMbs{});
  EXPECT_TRUE(shows("Tran_Clan_Memeber"));
  auto lord = *UserDataManagerClient::GetUserInfoBase();
  lord.GuildOffice = 2;
  // The new office makes the client ask for the members again. That answer is held back until the
  // player has left the panel.
  answer(G2C_Info_PushAll{.InfoBase = lord});
  EXPECT_EQ(std::ranges::count(sent, "C2G_GUILD_LISTMBS"), 1);
  frames(15);
  tap("Img_BackBtn");
  answer(details(ownClan));
  // The late answer updates the data but must not bring the member panel back.
  answer(G2C_Guild_ListMbs{});
  EXPECT_TRUE(shows("Tran_Clan_Main"));
}

TEST_F(Clan, APlayerWhoHasLeftAClanCanApplyAgain) {
  // Offers one clan in the given mode and applies to it. The expectation on sent inside proves
  // that the button still works, so calling this again is a test in itself.
  const auto join = [this](EGuildJoinMode mode) {
    answer(G2C_Guild_List{
        .ListGuildInfoBase = {{.Uid = ownClan, .StateId = 1, .JoinMode = std::uint8_t(mode), .CountMember = {1, 9}}}});
    frames(15);
    tap("Btn_ClanJoin");
    EXPECT_EQ(sent, Names{"C2G_GUILD_TRYJOIN"});
    answer(G2C_Guild_TryJoin{});  // the server may send the id of the new clan after this answer
  };
  belongTo(0);
  MainManager::OpenUI().OpenClan();
  join(EGuildJoinMode::自由加入);
  EXPECT_FALSE(shows("Txt_ClanState"));
  join(EGuildJoinMode::审核加入);
  // A clan that checks its applicants shows the state of the application; the clan with free entry
  // above doesn't.
  EXPECT_TRUE(shows("Txt_ClanState"));
  belongTo(ownClan);
  // Lets the screen notice that he has joined before he leaves again. Without these frames it
  // could miss the stay in the clan, and the old application might still block the button.
  frames(4);
  belongTo(0);
  frames(4);
  join(EGuildJoinMode::审核加入);
}

TEST_F(Clan, DetailsAreRequestedOnceAndKeepTheOpenWindow) {
  sent.clear();
  MainManager::OpenUI().OpenClan();
  frames(10);
  EXPECT_EQ(std::ranges::count(sent, "C2G_GUILD_LISTDETAILS"), 1);
  answer(details(ownClan));
  MainManager::UI().GetTargetUI<Page_Clan>()->OpenSecondUi("Tran_Clan_ChangeName");
  // The same details arrive a second time and must not close the window for the new name.
  answer(details(ownClan));
  EXPECT_TRUE(shows("Tran_Clan_ChangeName"));
}

// Another player can take a city or leave the clan at any time.
TEST_F(Clan, WindowsOfLostCitiesAndMembersClose) {
  MainManager::OpenUI().OpenClan();
  answer(details(ownClan));
  answer(G2C_Guild_ListCity{.ListCity = {{.Uid = 102}}});
  tap("Btn_City");
  EXPECT_TRUE(shows("Btn_Clan_City_Details_change"));
  // City 102 is missing from the new list, so the window with its details has nothing left to
  // show.
  answer(G2C_Guild_ListCity{});
  EXPECT_FALSE(shows("Btn_Clan_City_Details_change"));

  const CLS_GuildMbsInfo member{.PubPlayerBase = {.Puid = 8, .Name = "member"}};
  answer(G2C_Guild_ListMbs{.ListMember = {member}});
  // Stands for a click on the member's row and opens the window for member 8.
  MessageDispatcher::SendMessage(DispatcherName::ClickClanMemberPlayer, member);
  EXPECT_TRUE(shows("Btn_Clan_Memeber_Details_Chat"));
  answer(G2C_Guild_ListMbs{});
  EXPECT_FALSE(shows("Btn_Clan_Memeber_Details_Chat"));
}

TEST_F(Clan, AMemberWhoHasLeftLosesHisShareOfTheSalaries) {
  UserDataManagerServer::SetUserInfoBase({.Puid = me, .StateId = 1, .Level = 40, .GuildUid = ownClan, .GuildOffice = 100});
  MainManager::UI().OpenUI("Page_ClanSalary", EUIOderType::StackUI);
  answer(G2C_GuildSalary_ListMbs{.ListMember = {{.PubPlayerBase = {.Puid = 8}}, {.PubPlayerBase = {.Puid = 9}}}});
  const auto shares = [] { return find("Txt_BudgetProportion", "Page_ClanSalary").get<ui::Text>()->text(); };
  // The search gives the first match, so this is the first row of the list, the one that belongs
  // to member 8.
  input().tap(find("Img_AllotSalaryProportionBg", "Page_ClanSalary"));
  frames(20);
  input().tap(find("Btn_5", "Page_numerKeyBoard"));
  frames(4);
  EXPECT_NE(shares().find("5%"), std::string::npos);
  answer(G2C_GuildSalary_ListMbs{.ListMember = {{.PubPlayerBase = {.Puid = 9}}}});
  EXPECT_EQ(shares().find("5%"), std::string::npos);
}

TEST_F(Clan, AnExpiredChestRefreshesTheListOnce) {
  MainManager::UI().OpenUI("Page_ClanCityBox", EUIOderType::StackUI);
  frames(4);
  G2C_Guild_BoxInfo boxes;
  // Expires in 1.5 seconds, well within the 80 steps of 0.1 seconds that are run below.
  boxes.BoxInfo.DictBox[1] = {
      .BoxUid = 1, .ConfigId = 4, .TicksExpire = UIDataManager::ServerDateTime().AddSeconds(1.5).Ticks, .CityUid = 102};
  const auto requestsAfterExpiry = [&] {
    answer(boxes);
    frames(2);
    // Drops what the answer itself has caused, so the count begins with the wait for the expiry.
    sent.clear();
    frames(80, 0.1);
    return std::ranges::count(sent, "C2G_GUILD_BOXINFO");
  };
  EXPECT_EQ(requestsAfterExpiry(), 1);
  UIDataManager::SetServerTime(UIDataManager::ServerDateTime().AddSeconds(5));
  // The chest has already expired when it arrives this time. A request here would bring the same
  // answer again and could repeat without end.
  EXPECT_EQ(requestsAfterExpiry(), 0);
}

// Creates a template node under the parent for each row type in turn and binds the row to it, so a
// new row type needs no more than its name in the list.
template <class... Row>
void makeEach(Node& parent) {
  (RowTemplate<Row>::Initialization(parent.addChild("template"), parent), ...);
}

TEST_F(Clan, RowsCanBeCreatedWithoutAScreen) {
  Node& list = MainManager::UI().root().addChild("list");
  makeEach<SolTeamEditItem, SolTeamInfoPlayerItem, SolTeamListItem, SolJoinInTeamListItem, SolBattleTeamList,
           SolClanCityStateItem, SolAnnouncementItem, SolAprroveitem, SolArmyItem, SolJounralItem, SolEnlistItem, SolMemeberItem,
           SolMyLitresItem, SolPersonneItem, SolRecruitItem>(list);
  // The state's row contains a template for its cities, and a row made from it must have its own
  // texts.
  EXPECT_TRUE(list.getBelow<SolClanCityStateItem>()->Sol_Clan_City_City.make().Txt_Clan_City_CityName);
  // The text must lie below the node that the row expects as its parent, not directly below the
  // row.
  EXPECT_EQ(list.getBelow<SolEnlistItem>()->Txt_Recruit_Item_Rank.node().parent()->name, "Img_Recruit_Item_Rank");
}

}  // namespace
