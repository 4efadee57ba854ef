// Tests the screens of the country, of the contests for cities, and of the event in Chang'an.
#include "battle/control/BattleServerManager.h"
#include "data/UserDataManagerServer.h"
#include "data/server_clock.h"
#include "engine/input.h"
#include "engine/real_time.h"
#include "features/changan/DamageBoxes.h"
#include "features/contests/KingdomBattleManager.h"
#include "handlers_fixture.h"
#include "net/ScreenRequests.h"
#include "net/send.h"
#include "protocol/world/Metro.h"
#include "stores/CountryManager.h"
#include "tables_fixture.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace {

// The player's own id. A test makes the player king by passing it to openCountry(), and uses any
// other value for a country that the player doesn't rule.
constexpr std::int64_t lord = 7;
const DateTime noon(2030, 1, 1, 12);

class CountryScreens : public WithHandlers {
protected:
  CountryScreens() {
    // A fixed clock makes the policy's beginning and end, which are given relative to noon,
    // predictable.
    UIDataManager::SetServerTime(noon);
    UserDataManagerServer::SetUserInfoBase({.Puid = lord, .StateId = 1, .Level = 40});
  }

  // The helpers below search only the screen that was opened last, so a test must call this before
  // any of them. The extra frames let the screen build its controls.
  void open(std::string name) {
    screen_ = std::move(name);
    MainManager::UI().OpenUI(screen_, EUIOderType::StackUI);
    frames(4);
  }
  // Returns the visible controls with this name, in the order of the node tree.
  std::vector<Node*> shown(std::string_view name) const {
    // Inactive nodes are left out, so an empty result means that a control is either hidden or
    // doesn't exist.
    std::vector<Node*> found;
    MainManager::UI().GetTargetUI(screen_)->mUIShowObj->visit([&](Node& node) {
      if (node.active() && node.name == name) found.push_back(&node);
    });
    return found;
  }
  // at() throws if fewer controls are visible than the index needs, so a missing control fails the
  // test instead of reading past the end.
  std::string text(std::string_view name, std::size_t index = 0) const { return shown(name).at(index)->get<ui::Text>()->text(); }
  bool usable(std::string_view name) const { return shown(name).at(0)->get<ui::Image>()->hit(); }
  Names tap(std::string_view name, std::size_t index = 0) {  // returns the names of the requests that the tap sent
    // Requests that earlier messages caused can still go out in these frames. They are cleared
    // afterwards, so that only those of the tap are returned.
    frames(2);
    sent.clear();
    input().tap(*shown(name).at(index));
    frames(4);
    return sent;
  }

  // Opens the screen before the country's data arrives, as an answer from the server would. Policy
  // 0 stands for no policy, even though the message always carries a period of one day from noon.
  void openCountry(std::int64_t king, std::int32_t office = 1, std::int32_t policy = 0) {
    open("Page_Country");
    receive(G2C_Country_Info{{.CountryId = 1,
                              .InfoCity = {.CityUid = 101, .LeaderPuid = king},
                              .InfoBase = {.OfficialId = office},
                              .InfoPolicy = {policy, noon, noon.AddDays(1)}}});
  }

private:
  std::string screen_;
};

TEST_F(CountryScreens, GoodsNeedAnOfficeAndEnoughMerit) {
  giveTable("ConfigCountryShop", R"(
    ["1"] = {Id = 1, OfficialLevel = 2, ListListGoods = "21_64000101_1", Price = 1, BuyLimit = 1},
    ["2"] = {Id = 2, OfficialLevel = 1, ListListGoods = "21_64000101_1", Price = 100, BuyLimit = 3},
    ["3"] = {Id = 3, OfficialLevel = 1, ListListGoods = "21_64000101_1", Price = 101, BuyLimit = 3})");
  // The player has office 1 and 100 merit. Goods 1 need office 2, goods 2 cost exactly what the
  // player has, and goods 3 cost one more.
  UserDataManagerServer::SetUserInfoMisc({.InfoMerit = {.Merit = 100}});
  openCountry(0);
  receive(G2C_Country_ShopInfo{{{3, 1}}});
  // The server reported a purchase of goods 3 only, so the full "(3/3)" shows that the first line
  // is goods 2. Goods that can be bought come before those that can't.
  EXPECT_EQ(text("Txt_State", 0), "(3/3)");
  EXPECT_EQ(tap("Btn_Buy", 0), Names{"C2G_COUNTRY_SHOPBUY"});
  for (const std::size_t unavailable : {1, 2}) {
    EXPECT_EQ(tap("Btn_Buy", unavailable), Names{});
    // A dialog without a cancel button is a mere notice, so confirming it must not buy anything.
    EXPECT_TRUE(shown("Btn_Calcel").empty());
    EXPECT_EQ(tap("Btn_OK"), Names{});
  }
}

TEST_F(CountryScreens, OnlyAKingWithoutAPolicyCanChooseOne) {
  openCountry(lord);
  tap("Btn_CountryStrategy");
  tap("Btn_ToUse", 1);
  // Choosing a policy opens a question first. Cancelling sends nothing, and the same policy can
  // then be chosen again.
  EXPECT_EQ(tap("Btn_Calcel"), Names{});
  tap("Btn_ToUse", 1);
  EXPECT_EQ(tap("Btn_OK"), Names{"C2G_COUNTRY_POLICYSET"});

  receive(G2C_Country_PolicySet{2, {2, noon, noon.AddDays(1)}});
  EXPECT_EQ(text("Txt_GuoceName"), "通商惠工");
  tap("Btn_ToUse");
  // While a policy is in force the dialog still appears, but confirming it sends no request.
  EXPECT_EQ(tap("Btn_OK"), Names{});
  UIDataManager::SetServerTime(noon.AddDays(1));  // the policy ends while the screen is open
  tap("Btn_ToUse");
  // The clock now equals the policy's end exactly, and that moment already counts as ended.
  EXPECT_EQ(tap("Btn_OK"), Names{"C2G_COUNTRY_POLICYSET"});

  // The policy can't be the obstacle here, because this message has policy 0 and the clock stands
  // at the end of its period. Only the other king explains the refusal.
  openCountry(lord + 1);
  tap("Btn_ToUse");
  EXPECT_EQ(tap("Btn_OK"), Names{});
}

TEST_F(CountryScreens, AnExpiredPolicyIsRequestedAgainOnce) {
  open("Page_Country");
  send(C2G_Country_Info{});
  // Simulates that the device sleeps. Returns the requests that the screen sends afterwards.
  const auto requestsAfterSleep = [this](int seconds) {
    // The policy ends 30 seconds after noon, so a sleep of 32 seconds jumps over its end without a
    // frame in between. On the second call the same end already lies in the past when the message
    // arrives.
    receive(G2C_Country_Info{{.CountryId = 1, .InfoPolicy = {1, noon, noon.AddSeconds(30)}}});
    frames(2);
    sent.clear();
    sleptFor(seconds);
    // Fifty frames of 0.1 seconds cover five seconds, so a request that was repeated every few
    // frames would appear more than once.
    frames(50, 0.1);
    return sent;
  };
  EXPECT_EQ(requestsAfterSleep(32), Names{"C2G_COUNTRY_INFO"});
  EXPECT_EQ(requestsAfterSleep(5), Names{});  // no second request, although the server still sends the expired policy
}

TEST_F(CountryScreens, AppointingAClanThatHasACorpsNeedsConfirmation) {
  openCountry(lord);
  // Corps 3 belongs to clan 20, the second clan in the list that follows. Clan 10 has none.
  receive(G2C_Country_CorpsInfo{{{{3, {.CorpsId = 3, .GuildUid = 20}}}}});
  EXPECT_EQ(tap("Img_Icon"), Names{"C2G_COUNTRY_CORPSLISTGUILD"});
  receive(G2C_Country_CorpsListGuild{{{10, {.GuildUid = 10}}, {20, {.GuildUid = 20}}}});
  // No clan has been chosen yet, so the button neither sends a request nor asks a question.
  EXPECT_EQ(tap("Btn_SuretoApp"), Names{});
  EXPECT_TRUE(shown("Btn_OK").empty());
  tap("Sol_ClanListItem(Clone)", 1);
  // Clan 20 already has a corps, so the first tap only opens the question and the request waits
  // for its confirmation.
  EXPECT_EQ(tap("Btn_SuretoApp"), Names{});
  EXPECT_EQ(tap("Btn_OK"), Names{"C2G_COUNTRY_CORPSSET"});
  tap("Sol_ClanListItem(Clone)", 0);
  // Choosing clan 10 must remove the mark from clan 20. Clan 10 has no corps, so its appointment
  // is sent without a question.
  EXPECT_EQ(shown("Img_ToChoose").size(), 1u);
  EXPECT_EQ(tap("Btn_SuretoApp"), Names{"C2G_COUNTRY_CORPSSET"});
}

TEST_F(CountryScreens, TheFirstUnfinishedTargetIsChosen) {
  using enum ECountryTargetState;
  // The chosen target is the first one whose award hasn't been claimed, or the last one if all are
  // claimed. The bar reaches to the furthest completed or claimed target: in the first case that
  // is index 2 of 0 to 4, so 2 / 4 = 0.5. A single target has no distance to divide by and gives
  // 0.
  struct Case {
    std::vector<ECountryTargetState> states;
    std::string chosen;
    float bar;
    bool claims;
  };
  openCountry(0);
  for (const auto& [states, chosen, bar, claims] :
       std::vector<Case>{{{已领取, 已领取, 已完成, 未完成, 未开启}, "雄踞数州", 0.5f, true},
                         {{已领取, 未完成, 已完成}, "开疆拓土", 1, false},
                         {{已领取, 已领取}, "开疆拓土", 1, false},
                         {{未完成}, "立足一方", 0, false}}) {
    G2C_Country_TargetInfo targets{{{201, {.State = 已完成}}}};  // target 201 belongs to another country, so it isn't shown
    // Ids count up from 101 in the order of the states, so the third state belongs to target 103.
    for (int id = 101; const auto state : states) targets.DictTarget[id++].State = state;
    receive(targets);
    EXPECT_EQ(shown("Txt_tarName").size(), states.size());
    EXPECT_EQ(text("Txt_TargetName"), chosen);
    EXPECT_FLOAT_EQ(shown("Sld_targetSlider").at(0)->get<ui::Slider>()->value(), bar);
    // Only the chosen target's award can be claimed. In the second case target 103 is completed,
    // but 102 is chosen and unfinished, so the button stays locked.
    EXPECT_EQ(usable("Btn_GetTarAward"), claims);
    if (claims) EXPECT_EQ(tap("Btn_GetTarAward"), Names{"C2G_COUNTRY_TARGETGET"});
  }
  // An empty list must also clear the details of the target that was shown before.
  receive(G2C_Country_TargetInfo{});
  EXPECT_TRUE(shown("Btn_GetTarAward").empty());
}

TEST_F(CountryScreens, IfARefreshRemovesTheChosenTargetAnotherOneIsChosen) {
  using enum ECountryTargetState;
  openCountry(0);
  send(C2G_Country_TargetInfo{});
  receive(G2C_Country_TargetInfo{{{101, {.State = 已领取}}, {102, {.State = 未完成}}}});
  EXPECT_EQ(text("Txt_TargetName"), "开疆拓土");
  frames(2);
  ScreenRequests::Instance().refresh();
  // Target 102, which is on display, is missing from the new list. The choice falls back to 101,
  // the first one that isn't claimed.
  receive(G2C_Country_TargetInfo{{{101, {.State = 未完成}}}});
  EXPECT_EQ(text("Txt_TargetName"), "立足一方");
}

TEST_F(CountryScreens, TheMeritChestIsLockedAfterClaimingAndOnANewDay) {
  // The merit is large enough for the chest to be open, so that the later locks have other causes.
  UserDataManagerServer::SetUserInfoMisc({.InfoMerit = {.MeritDaily = 99'999}});
  open("Page_LegionBox");
  EXPECT_EQ(tap("Btn_Get"), Names{"C2G_COUNTRY_MERITBOXGET"});
  // The first entry has enough merit but was already claimed. The second is the state of a new
  // day, with no merit and nothing claimed.
  for (const CLS_InfoMerit merit : {CLS_InfoMerit{.MeritDaily = 99'999, .MeritBoxGet = true}, CLS_InfoMerit{}}) {
    UserDataManagerServer::SetUserInfoMisc({.InfoMerit = merit});
    // The answer is empty here, so the screen has to take the new state from the user data, which
    // must be set before it arrives.
    receive(G2C_Country_MeritBoxGet{});
    EXPECT_FALSE(usable("Btn_Get"));
  }
}

// --- contests

TEST_F(CountryScreens, AStageIsClosedAtItsExactBeginningAndEnd) {
  const auto& contest = MainManager::KingdomBattle();
  // Moves the schedule instead of the clock: the contest began the given number of ticks ago. The
  // digits stand for the whole contest, the first stage, the rest before the second stage, and the
  // second stage.
  const auto flagsAt = [&](std::int64_t ticks) {  // first stage: ticks 0 to 10, second stage: ticks 20 to 30
    const auto start = UIDataManager::ServerDateTime().AddTicks(-ticks);
    receive(G2C_King_Info{{.InfoTime = {start, start.AddTicks(10), start.AddTicks(20), start.AddTicks(30)}}});
    return fmt::format("{:d}{:d}{:d}{:d}", contest.KingdomBattleIsOpen, contest.FirstOpen, contest.restToSecondTime,
                       contest.SecondOpen);
  };
  // At tick 10 the first stage has ended but the rest hasn't begun, so only the contest's own flag
  // is set. The rest flag stays set during the second stage, as tick 21 shows, so it can't be used
  // alone to detect the pause.
  for (const auto& [ticks, flags] : {std::pair{0, "0000"}, {1, "1100"}, {10, "1000"}, {11, "1010"}, {21, "1011"}, {30, "0000"}})
    EXPECT_EQ(flagsAt(ticks), flags) << ticks;
}

TEST_F(CountryScreens, TheContestStaysOpenBetweenItsStages) {
  const auto now = UIDataManager::ServerDateTime();
  const auto hour = [&](int hours) { return now.AddSeconds(3600 * hours); };
  // The first stage ended an hour ago and the second begins in an hour, so the present lies in the
  // pause.
  receive(G2C_King_Info{{.InfoTime = {hour(-2), hour(-1), hour(1), hour(2)}}});
  open("Page_KingdomBattleUI");
  EXPECT_FALSE(MainManager::UI().GetTargetUI("Page_popUp"));
  EXPECT_FALSE(shown("Btn_Match").empty());
  // Now both stages are over, and the open screen must react to the message with a popup.
  receive(G2C_King_Info{{.InfoTime = {hour(-4), hour(-3), hour(-2), hour(-1)}}});
  frames(2);
  EXPECT_TRUE(MainManager::UI().GetTargetUI("Page_popUp"));
}

TEST_F(CountryScreens, ARunningSearchIsShownWheneverTheScreenOpens) {
  // In the first round the screen isn't open yet. In the second it is already there and is opened
  // again, which must show the search as well.
  for (const bool there : {false, true}) {
    receive(G2C_King_Matching{});
    open("Page_KingdomBattleUI");
    EXPECT_EQ(tap("Btn_matchingCancle"), Names{"C2G_KING_MATCHINGCANCEL"}) << there;
    // The tap only asks for the cancellation. The search stays visible until the server's answer
    // arrives.
    EXPECT_FALSE(shown("Tran_matching").empty());
    receive(G2C_King_MatchingCancel{});
    EXPECT_TRUE(shown("Tran_matching").empty());
  }
  // With the screen closed, the next two messages can only reach the stored state, and the screen
  // must read the result from there when it opens.
  MainManager::UI().CloseUI("Page_KingdomBattleUI");
  frames(10);
  receive(G2C_King_Matching{});
  receive(G2C_King_NotifyMatchingKing{});
  open("Page_KingdomBattleUI");
  EXPECT_TRUE(shown("Tran_matching").empty()) << "the search is over";
  receive(G2C_King_Matching{});  // the opponent doesn't come, so the player searches again
  open("Page_KingdomBattleUI");
  EXPECT_FALSE(shown("Tran_matching").empty());
  // The manager is shared by all tests, so whatever the found opponent left in it is dropped here.
  BattleServerManager::Instance().Dispose();
}

TEST_F(CountryScreens, ACancellationAfterAnOpponentWasFoundIsntConfirmed) {
  open("Page_KingdomBattleUI");
  for (const bool found : {false, true}) {
    receive(G2C_King_Matching{});
    frames(2);
    if (found) receive(G2C_King_NotifyMatchingKing{});
    // Removes any message that the search itself has shown, so that one found below can only come
    // from the cancellation.
    MainManager::UI().CloseUI("Page_HurryTemplate");
    frames(2);
    receive(G2C_King_MatchingCancel{});
    frames(2);
    // Without an opponent the cancellation is confirmed by a message. Once one was found, the same
    // answer must stay silent.
    EXPECT_EQ(!MainManager::UI().GetTargetUI("Page_HurryTemplate"), found);
  }
  BattleServerManager::Instance().Dispose();
}

TEST_F(CountryScreens, RankingsShowTheBestFiveAndVacantRanks) {
  open("Page_MetroPvpState");
  G2C_Metro_TopScore ranking;
  for (int rank = 1; rank <= 7; ++rank) ranking.ListScore.push_back({rank, rank, "clan", 0});
  receive(ranking);
  // Seven clans are ranked, but only five lines are filled.
  EXPECT_EQ(shown("Txt_Score").size(), 5u);
  EXPECT_EQ(shown("Img_Fill").at(0)->get<ui::Image>()->fill(), 0);
  ranking.ListScore.resize(2);
  receive(ranking);
  EXPECT_EQ(tap("Btn_info"), Names{"C2G_METRO_TOPSCORE"});
  EXPECT_EQ(shown("Txt_Score").size(), 2u);
  // Each rank that has a reward but no clan shows the text for a vacant rank, so the two clans
  // left are subtracted from the number of rewards.
  EXPECT_EQ(shown("Txt_NoOne").size(), shown("Img_Reword").size() - 2);
}

// --- Chang'an

TEST_F(CountryScreens, DamageChestsOpenWithTheOwnCountrysDamage) {
  giveTable("ConfigBankTotalDmg", R"(
    ["1"] = {Id = 1, Difficulty = 1, TotalDmg = 50}, ["2"] = {Id = 2, Difficulty = 2, TotalDmg = 100},
    ["3"] = {Id = 3, Difficulty = 2, TotalDmg = 200}, ["4"] = {Id = 4, Difficulty = 2, TotalDmg = 400})");
  // Country 1's damage of 9999 would open all chests, so the results also show that only country
  // 2, the player's own, counts. The tier selects the table rows by Difficulty.
  const auto boxesAt = [](std::int64_t damage, std::int32_t tier = 2) {
    return DamageBoxes(
        {.ListContribution = {{1, 9999}, {2, damage}}, .CountryId = 2, .ListWelfareState = {true}, .BankPowerId = tier});
  };
  // The chests of tier 2 need 100, 200 and 400 and stand at equal distances on the bar, at 0, 0.5
  // and 1. Between them the bar is interpolated: 300 is halfway from 200 to 400, so it gives 0.75.
  for (const auto& [damage, bar] : {std::pair{99, 0.0f}, {100, 0}, {150, 0.25f}, {300, 0.75f}, {400, 1}, {999, 1}})
    EXPECT_FLOAT_EQ(boxesAt(damage).progress(), bar) << damage;
  // Tier 1 has a single chest, so there is no distance between chests and reaching it fills the
  // bar.
  EXPECT_EQ(boxesAt(50, 1).progress(), 1);
  // The claimed flag decides before the damage does. The list holds a flag for the first chest
  // only, and chests beyond its end count as unclaimed.
  EXPECT_EQ(boxesAt(0).GetBoxState(0), EBoxState::AlreadyGot);
  EXPECT_EQ(boxesAt(200).GetBoxState(1), EBoxState::NotGet);
  EXPECT_EQ(boxesAt(200).GetBoxState(2), EBoxState::NotReach);
}

TEST_F(CountryScreens, EnteringTheChangAnWarNeedsARegisteredClanAndALevel) {
  struct Case {
    bool war, signedUp;
    std::int32_t level, office;
    bool enters, chooses;
  };
  open("Page_Changansnatch");
  // Entering needs the war, a registered clan and at least level 20. The area to attack can be
  // chosen only before the war, by an unregistered clan's member with office 100. The third case
  // has that office, but the war has already begun.
  for (const auto& [war, signedUp, level, office, enters, chooses] : std::vector<Case>{{true, true, 20, 0, true, false},
                                                                                       {true, true, 19, 0, false, false},
                                                                                       {true, false, 40, 100, false, false},
                                                                                       {false, true, 40, 100, false, false},
                                                                                       {false, false, 40, 0, false, false},
                                                                                       {false, false, 40, 100, false, true}}) {
    UserDataManagerServer::SetUserInfoBase({.Level = level, .GuildOffice = office});
    const auto phase = war ? EBankState::正式阶段 : EBankState::报名阶段;
    receive(G2C_Bank_Info{{.IsCanFight = war,
                           .IsSignUp = signedUp,
                           .BankTimeConf = {.TimeBegin = noon.AddDays(1), .TimeEnd = noon.AddDays(2), .BankState = phase}}});
    frames(12);
    EXPECT_EQ(tap("Btn_ParticipateInActivities"), enters ? Names{"C2G_BANK_WARZONE"} : Names{});
    EXPECT_EQ(shown("Tran_SelectAtkArea").size(), chooses ? 1u : 0u);
  }
}

TEST_F(CountryScreens, WithoutDataTheChangAnTabsRequestIt) {
  open("Page_Changansnatch");
  // A failed answer leaves the screen without data, so the tab must first ask for the data instead
  // of the ranking.
  receive(G2C_Bank_Info{}, {.Result = EProtocolResult::服务器异常});
  EXPECT_EQ(tap("Tog_sevenPtitleitemone2"), Names{"C2G_BANK_INFO"});
  sent.clear();
  receive(G2C_Bank_Info{{.IsSignUp = true}});
  EXPECT_EQ(sent, Names{"C2G_BANK_TOP"});  // opens the ranking that the player has chosen
}

TEST_F(CountryScreens, OnlyTheNextStrongholdCanBeAttacked) {
  using enum EBankDefend;
  open("Page_Changansnatch");
  G2C_Bank_WarZone zone{.ListWarZone = {{1, 已攻陷, 0}, {2, 已解锁, 5}, {3, 未解锁, 9}, {11, 未解锁, 9}}, .BankPowerId = 1};
  receive(zone);
  // Stronghold 1 has fallen, 2 can be attacked and 3 is still locked. Only the tap on 2 may open
  // the details.
  EXPECT_FALSE(usable("Img_Camp"));
  tap("Img_Camp", 2);
  EXPECT_TRUE(shown("Tran_CheckpointInformation").empty());
  tap("Img_Camp", 1);
  EXPECT_EQ(text("Txt_CheckpointInformationName"), "华阴");
  EXPECT_TRUE(shown("Img_CountrysliderAtk").empty());
  sent.clear();
  receive(G2C_Bank_WarZoneFight{}, {.Result = EProtocolResult::据点已经被攻破});
  // If others took the stronghold first, the refusal shows that the displayed state is outdated,
  // so it is requested again.
  EXPECT_EQ(sent, Names{"C2G_BANK_WARZONE"});
  // Only the hit points change and the states stay as they were. Hit points of 0 are enough to
  // close the details.
  zone.ListWarZone[1].Hp = zone.ListWarZone[2].Hp = 0;
  receive(zone);
  EXPECT_TRUE(shown("Tran_CheckpointInformation").empty());
  EXPECT_FALSE(shown("Img_CountrysliderAtk").empty());
  zone.ListWarZone.clear();
  receive(zone);
  EXPECT_TRUE(shown("Img_Camp").empty());
}

}  // namespace
