// Tests the screens of activities, daily sign-in, ranking events and seasons.
#include "data/UserDataManager.h"
#include "data/screen_state.h"
#include "data/server_clock.h"
#include "data/tables/events.h"
#include "engine/input.h"
#include "features/activities/activity_lists.h"
#include "features/activities/rank_race/races.h"
#include "features/activities/sign_in/Page_SignIn.h"
#include "features/activities/wounded/Page_Wounded.h"
#include "handlers_fixture.h"
#include "net/send.h"
#include "protocol/world/SeasonCity.h"
#include "stores/ScrambleManager.h"
#include "stores/season.h"
#include "tables_fixture.h"

namespace {

// 1 January 2024 is a Monday, at 10:00 here. Tests give their times as offsets from it.
const DateTime monday(2024, 1, 1, 10);

class Activities : public WithHandlers {
protected:
  // Replaces the player's data as a whole, so points, awards or opening dates from one test can't
  // reach the next. UserInfoMisc must be assigned before misc() dereferences it. The player has id
  // 7 and no clan.
  Activities() {
    UserDataManager::Instance().UserInfoBase = CLS_Info_Base{.Puid = 7, .Name = "刘备", .StateId = 1};
    UserDataManager::Instance().UserInfoMisc = CLS_Info_Misc{};
    misc().InfoSeason.SeasonPeriod = 1;
    UIDataManager::SetServerTime(monday);
  }
  // ui_name_tab1 is shared by all screens and outlives the test, so a tab name left in it could
  // steer the next test's screen.
  ~Activities() override { UIDataManager::ResetUIName(); }

  static CLS_Info_Misc& misc() { return *UserDataManager::Instance().UserInfoMisc; }
  // Remembers the screen for all(), texts(), usable() and tap(), so it must be called before them.
  // Requests sent while the screen opens are cleared, so that `sent` shows only what the test
  // itself causes.
  void open(std::string name) {
    screen_ = std::move(name);
    MainManager::UI().OpenUI(screen_, EUIOderType::StackUI);
    frames(4);
    sent.clear();
  }
  // Returns the visible nodes with this name, including copies such as "Btn_Get(Clone)", in the order of the node tree.
  std::vector<Node*> all(std::string_view name) {
    // Lets the screen apply an answer that has just been received before its nodes are read.
    frames(2);
    std::vector<Node*> found;
    MainManager::UI().GetTargetUI(screen_)->node().visit([&](Node& node) {
      if (node.active() && node.name.starts_with(name) && (node.name == name || node.name.ends_with("(Clone)")))
        found.push_back(&node);
    });
    return found;
  }
  Names texts(std::string_view name) {
    Names shown;
    for (const auto* node : all(name)) shown.push_back(node->get<ui::Text>()->text());
    return shown;
  }
  // The index counts visible nodes only. If there are too few, at() throws and the test fails.
  bool usable(std::string_view name, std::size_t index = 0) { return all(name).at(index)->get<ui::Button>()->interactable(); }
  void tap(std::string_view name, std::size_t index = 0) {
    input().tap(*all(name).at(index));
    frames(4);
  }

private:
  std::string screen_;
};

TEST_F(Activities, OpenActivitiesAreListedFirstAndFutureOnesLast) {
  using enum EAcitvityState;
  // Activity 1 is missing from the answer but still listed, because its row has Enter = 1 and
  // Display = 1. Activity 2 is open but hidden by Display = 0. Rows 3 and 4 have Enter = 2, and
  // only 3, which the answer contains, becomes a special activity.
  giveTable("ConfigActivity", R"(
    ["1"] = {ActivityId = 1, Enter = 1, Display = 1}, ["2"] = {ActivityId = 2, Enter = 1, Display = 0},
    ["3"] = {ActivityId = 3, Enter = 2, Display = 1}, ["4"] = {ActivityId = 4, Enter = 2, Display = 1})");
  G2C_Acitvity_List answer;
  for (const auto& [id, state, days] : std::vector<std::tuple<int, EAcitvityState, int>>{
           {9, 开启, -1}, {5, 关闭, 1}, {6, 关闭, -1}, {7, 永久开启, -1}, {8, 开启, -1}, {2, 开启, -1}, {3, 开启, -1}})
    answer.ListInfo[id] = {id, state, monday.AddDays(days), monday.AddDays(2)};
  const auto ids = [](const activities::List& list) {
    std::vector<int> ids;
    for (const auto& each : activities::sortedWithoutEnded(list)) ids.push_back(each.Id);
    return ids;
  };
  // The open ones come first by id (8, 9), then the permanently open 7, then 1 from the table,
  // then 5, which starts tomorrow. Activity 6 is closed and its start has passed, so it counts as
  // ended and is dropped.
  EXPECT_EQ(ids(activities::hubActivities(answer)), (std::vector{8, 9, 7, 1, 5}));
  EXPECT_EQ(ids(activities::special(answer)), std::vector{3});
}

TEST_F(Activities, AnActivitysDetailsCloseWhenItEndsButNotWhenAnEarlierOneEnds) {
  giveTable("ConfigActivity", R"(
    ["1004"] = {ActivityId = 1004, Enter = 1, Display = 1}, ["1005"] = {ActivityId = 1005, Enter = 1, Display = 1})");
  open("Page_Activity");
  G2C_Acitvity_List answer{.Entrance = activities::hubEntrance};
  answer.ListInfo[1004] = {1004, EAcitvityState::开启, monday, monday.AddSeconds(4)};
  answer.ListInfo[1005] = {1005, EAcitvityState::关闭, monday.AddDays(1), monday.AddDays(2)};
  // The tab name must be set before the list arrives, since the screen follows it on receiving the
  // list.
  const auto follow = [&](const char* code) {
    UIDataManager::ui_name_tab1 = code;
    receive(answer);
  };
  follow("DZZB");
  follow("WST");
  // 200 frames of 1/30 second are about 6.7 seconds, so activity 1004 ends after its 4 seconds
  // while the details of 1005 are shown. These must still say "not open yet".
  frames(200);
  EXPECT_EQ(texts("Txt_Common3"), Names{"活动未开启"});

  // Turns the clock back, as 1004 would otherwise be over before its details open. This time its
  // own end must change the text to "ended".
  UIDataManager::SetServerTime(monday);
  follow("DZZB");
  EXPECT_EQ(texts("Txt_Common3"), Names{""});
  frames(200);
  EXPECT_EQ(texts("Txt_Common3"), Names{"活动已结束"});
}

TEST_F(Activities, ALinkWaitsForTheListOfItsOwnScreen) {
  open("Page_SpecialActivity");
  UIDataManager::ui_name_tab1 = "PlayDes";
  // The list of another entrance must neither open the details nor use up the link, which is still
  // needed when the screen's own list arrives.
  receive(G2C_Acitvity_List{.Entrance = activities::hubEntrance});
  EXPECT_EQ(all("Txt_Dec").size(), 0u);
  G2C_Acitvity_List own{.Entrance = activities::specialEntrance};
  own.ListInfo[1001] = {1001, EAcitvityState::永久开启, monday, monday.AddDays(1)};
  receive(own);
  EXPECT_GT(all("Txt_Dec").size(), 0u);
}

TEST_F(Activities, OnlyTodayCanBeSignedAndOnlyMissedDaysCanBeBought) {
  open("Page_SignIn");
  // Four days are signed and today is the fifth, so none was missed. Index 3 is the last signed
  // item and index 5 lies beyond today's, so neither tap sends anything.
  receive(G2C_Sign_Info{{.SignDays = 4, .SignIndex = 5}});
  EXPECT_FALSE(usable("Btn_Retroactive"));
  tap("Sol_SignInItem", 3), tap("Sol_SignInItem", 5);
  EXPECT_EQ(sent, Names{});

  // Today is signed, yet only four of five days are, so one was missed and can be bought. Tapping
  // the next item, index 4, doesn't sign a second time.
  receive(G2C_Sign_Info{{.IsSigned = true, .SignDays = 4, .SignIndex = 5}});
  EXPECT_TRUE(usable("Btn_Retroactive"));
  tap("Sol_SignInItem", 3), tap("Sol_SignInItem", 4);
  EXPECT_EQ(sent, Names{});

  // Items fill up without gaps: after three signed days, today's signature goes to index 3,
  // although today is the fifth day.
  receive(G2C_Sign_Info{{.SignDays = 3, .SignIndex = 5}});
  tap("Sol_SignInItem", 3);
  EXPECT_EQ(sent, Names{"C2G_SIGN_SIGN"});
}

TEST_F(Activities, ThePriceOfMissedSignInDaysGrowsUpToALimit) {
  giveTable("GlobalConfig", R"(
    ["117"] = {GlobalId = 117, Value = "15"}, ["118"] = {GlobalId = 118, Value = "1.5"}, ["119"] = {GlobalId = 119, Value = "40"})");
  // The price is 15 * 1.5^times: 15, then 22.5. Three purchases would give about 50.6, so the
  // limit of 40 applies.
  for (const auto& [times, cost] : {std::pair{0, 15.0}, {1, 22.5}, {3, 40.0}}) EXPECT_EQ(Page_SignIn::getSugre(times), cost);
}

TEST_F(Activities, TheWoundedSoldiersCountdownEndsOnMonday) {
  // The countdown runs to midnight at the start of Monday. From Monday 10:00 that is 14 hours plus
  // six days, or 158 hours; from Saturday 23:00 it is 1 + 24 hours.
  for (const auto& [now, left] :
       {std::pair{monday, 158 * 3600}, {DateTime(2024, 1, 6, 23), 25 * 3600}, {DateTime(2024, 1, 7, 23, 59, 30), 30}}) {
    UIDataManager::SetServerTime(now);
    EXPECT_EQ(Page_Wounded::GetRestTime(), left);
  }
}

TEST_F(Activities, ClaimedAwardsForTheWoundedAreListedLast) {
  open("Page_Wounded");
  receive(G2C_Acitvity_WoundedInfo{{.WoundedDaily = 3000, .ListDailyGet = {1}}});
  // Award 1 is claimed and moves behind the others. The texts mean "claim", "not reached" twice
  // and "claimed", so index 0 is the one award that can be claimed now.
  EXPECT_EQ(texts("Txt_Get"), (Names{"领取", "未达成", "未达成", "已领取"}));
  EXPECT_FALSE(usable("Btn_Get", 1));
  tap("Btn_Get", 0);
  EXPECT_EQ(sent, Names{"C2G_ACITVITY_WOUNDEDDAILYGET"});
}

TEST_F(Activities, SundayIsDaySevenOfTheSchedule) {
  giveTable("ConfigTodayActivity", R"(
    ["1"] = {Id = 1, ActivityDay = 7, ActivityOrder = 2, ActivityName = "late", SysID = 23},
    ["2"] = {Id = 2, ActivityDay = 7, ActivityOrder = 1, ActivityName = "early", SysID = 23},
    ["3"] = {Id = 3, ActivityDay = 1, ActivityName = "next", SysID = 23})");
  // A Sunday, whose rows have ActivityDay 7. Tomorrow must wrap around to day 1, not go on to 8.
  // Rows of one day are sorted by ActivityOrder, not by id.
  UIDataManager::SetServerTime(monday.AddDays(-1));
  open("Page_TodayActivity");
  EXPECT_EQ(texts("Txt_Title"), (Names{"early", "late"}));
  tap("Tog_Tomorrow");
  EXPECT_EQ(texts("Txt_Title"), Names{"next"});
  EXPECT_EQ(texts("Txt_Time"), Names{"2024/1/1"});
  tap("Tog_Today");
  EXPECT_EQ(texts("Txt_Title"), (Names{"early", "late"}));
}

TEST_F(Activities, RacesUseWeeklyAwardsAfterTheServersFirstDays) {
  // Row 467 holds the number of first days and row 469 the ranges of ranks. The ranges are paired
  // with the award columns in order, and "1_1" is shown as "1".
  giveTable("GlobalConfig", R"(["467"] = {GlobalId = 467, Value = "7"}, ["469"] = {GlobalId = 469, Value = "1_1|2_3"})");
  const ConfigActivityRank race{.RankAward1 = "a", .RankAward2 = "b", .RankAwardWeek1 = "c", .RankAwardWeek2 = "d"};
  using Ranges = std::vector<races::RankRange>;
  // Exactly seven days after the opening the first awards still apply; the weekly ones begin with
  // the eighth.
  misc().ServerTimeOpen = monday.AddDays(-7);
  EXPECT_EQ(races::rangesOf(race), (Ranges{{"1", "a"}, {"2-3", "b"}}));
  misc().ServerTimeOpen = monday.AddDays(-8);
  EXPECT_EQ(races::rangesOf(race), (Ranges{{"1", "c"}, {"2-3", "d"}}));
}

TEST_F(Activities, ABagIsAffordableOnlyWithItsFullPriceInAKnownCurrency) {
  // The last part of a price is the amount, so the first bag costs 60 Gem. The second costs 0, but
  // in a currency that isn't known, so it must not count as affordable.
  const ConfigActivityRank race{
      .ActivityRankType = 101, .GoodsPrice1 = "2|0|60", .GoodsBuyLimit1 = 3, .GoodsPrice2 = "11|0|0", .GoodsBuyLimit2 = 1};
  ScrambleManager::Instance().m_ConfigActivityRank[101].BuyCount1 = 2;
  EXPECT_EQ(races::bagOf(race, 1).left, 1);
  for (const int ingots : {59, 60}) {
    UserDataManager::Instance().UserInfoBase->Gem = ingots;
    EXPECT_EQ(races::bagOf(race, 1).affordable(), ingots == 60);
  }
  EXPECT_FALSE(races::bagOf(race, 2).affordable());
}

TEST_F(Activities, ANewSeasonPeriodKeepsThePointsAndReplacesTheAwards) {
  misc().InfoSeason.InfoPlayer = {.SeasonScore1 = 500, .DictSeasonAward = {{101, 1}}};
  open("Page_SeasonActivity");
  EXPECT_EQ(texts("Txt_Get"), (Names{"已领取", "领取", "未达成", "未达成", "未达成"}));
  // The notice carries only the new period and no points, so the 500 points must survive it, while
  // the awards of the old period disappear.
  receive(G2C_Season_InfoNotify{{.SeasonPeriod = 2}});
  EXPECT_EQ(season::scoreOf(ESeasonTopType::排行春季), 500);
  EXPECT_EQ(texts("Txt_Get"), Names{});
  EXPECT_FALSE(usable("Btn_Exchange"));  // the bag is empty, but the exchange costs items
}

TEST_F(Activities, TheSeasonsRankingShowsAfterAutumn) {
  UIDataManager::ui_name_tab1 = "Guild";
  // The ranking of all four seasons stays hidden until Period3End has passed, even if the server
  // has already sent it.
  misc().InfoSeason.InfoTime.Period3End = monday.AddDays(1);
  open("Page_SeasonActivity");
  G2C_Season_Top ranking{ESeasonTopType::排行四季, {{1, "曹操", 90, 1}}};
  receive(ranking);
  EXPECT_EQ(texts("Txt_Name"), Names{});

  UIDataManager::SetServerTime(monday.AddDays(2));
  receive(ranking);
  // The player isn't in the ranking, so a row of his own is added, marked as "not ranked".
  EXPECT_EQ(texts("Txt_Name"), (Names{"曹操", "刘备"}));
  EXPECT_EQ(texts("Txt_RankLevel"), Names{"未上榜"});

  ranking.TopType = ESeasonTopType::排行势力;  // a player without a clan sees the ranking of clans, too
  receive(ranking);
  EXPECT_EQ(texts("Txt_Name"), Names{"曹操"});
  EXPECT_EQ(all("Tran_NoClan").size(), 1u);
}

TEST_F(Activities, TheExchangeIsRequestedOnceWhenItsRefreshTimeComes) {
  open("Page_SpecialActivity");
  const auto requestsAfterExpiry = [this](DateTime time) {
    send(C2G_SeasonCity_Info{});
    receive(G2C_SeasonCity_Info{.RefreshTime = time});
    frames(2);
    sent.clear();
    // Eight seconds cover the latest start of the refresh, 1.5 + 4 seconds, and leave time in
    // which a second request would be counted.
    frames(80, 0.1);  // the refresh begins 2 to 4 seconds after the time has passed
    return std::ranges::count(sent, "C2G_SEASONCITY_INFO");
  };
  // A time that has already passed when the answer arrives must not cause a request.
  EXPECT_EQ(requestsAfterExpiry(monday.AddSeconds(-1)), 0);
  // Counts from the current server time, because the first call has moved the clock on by eight
  // seconds and monday plus 1.5 seconds would be over.
  EXPECT_EQ(requestsAfterExpiry(UIDataManager::ServerDateTime().AddSeconds(1.5)), 1);
}

}  // namespace
