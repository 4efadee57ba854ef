// Tests the rules of the challenges, the tower, the arena and the drill hall, where players fight each other.
#include "data/server_clock.h"
#include "data/tables/levels.h"
#include "features/arena/ArenaFighter.h"
#include "features/challenges/AutumnManager.h"
#include "features/challenges/SolCelticFrost.h"
#include "features/challenges/station_chain.h"
#include "handlers_fixture.h"
#include "protocol/battle/Barbarian.h"
#include "protocol/battle/Tower.h"
#include "protocol/battle/Unmatched.h"
#include "stores/DrillBattlePro.h"
#include "tables_fixture.h"
#include "ui/UIManager.h"

namespace {

// The fixture for these tests. A test fills a config table with giveTable or hands over a server
// answer with receive, then reads the outcome from a rule function, from a manager's state or from
// the nodes of an open screen. The managers are singletons and outlive one test, so the destructor
// clears the account.
class ChallengeRules : public WithHandlers {
protected:
  ~ChallengeRules() override { forgetAccount(); }

  // Returns a reference into the UI's own tree, so it's valid only as long as the screen exists.
  // The frames pass first because the result of GetTargetUI is used without a check.
  Node& open(std::string_view screen) {
    MainManager::UI().OpenUI(screen, EUIOderType::StackUI);
    frames(4);
    return *MainManager::UI().GetTargetUI(screen)->mUIShowObj;
  }
  static std::string text(Node& screen, std::string_view name) { return screen.findDeep(name)->get<ui::Text>()->text(); }
};

TEST_F(ChallengeRules, StationsNeedThePreviousOneAndALevel) {
  giveTable("ConfigChallengeStation", R"(
    ["1"] = {Id = 1, OpenLevel = 5}, ["2"] = {Id = 2, Preposition = 1, OpenLevel = 10},
    ["3"] = {Id = 3, Preposition = 1, OpenLevel = 10}, ["4"] = {Id = 4, Preposition = 1, OpenLevel = 30})");
  // The station with the previous id decides, not the Preposition column: with only station 1 won
  // at level 50, station 3 stays closed although its Preposition is 1. Station 4 stays closed at
  // level 29 because it needs 30. Stations that were won stay open even at level 1.
  const struct {
    std::vector<std::int32_t> won;
    int level;
    std::string open;
    int shownFirst;
  } cases[]{
      {{}, 4, "", 1},     {{}, 50, "1", 1},          {{1}, 9, "1", 1},
      {{1}, 50, "12", 2}, {{1, 2, 3}, 29, "123", 3}, {{1, 2, 3, 4}, 1, "1234", 4},
  };
  for (const auto& each : cases) {
    const auto isOpen = [&](int id) {
      return stationChain::isOpen(ConfigUtil::mConfigChallengeStationData, id, each.won, each.level);
    };
    std::string open;
    // Id 5 isn't in the table. It must stay closed even in the last case, where station 4 is won.
    for (int id = 1; id <= 5; ++id) open += isOpen(id) ? std::to_string(id) : "";
    EXPECT_EQ(open, each.open);
    // The default is the last open station, or the first one if none is open.
    EXPECT_EQ(stationChain::defaultStation({1, 2, 3, 4}, isOpen), each.shownFirst) << each.open;
  }
}

TEST_F(ChallengeRules, AnOpenChallengeEndsAtMidnightAndAClosedOneShowsItsNextDay) {
  const DateTime sunday(2024, 6, 2);
  // From Saturday, day 6, the next open day is Monday, so the search has to wrap around the end of
  // the week: 6 + 2 = day 8.
  constexpr int daysUntil[]{1, 1, 1, 1, 1, 1, 2};
  for (int day = 0; day < 7; ++day) {
    // The weekdays are out of order on purpose, and day + 0.5 is noon. The expected time is a
    // midnight, so adding 24 hours to the current time would be wrong.
    const OpenDays days({.TimeOpenWeekay = "5|1|3"}, sunday.AddDays(day + 0.5));
    EXPECT_EQ(days.open, day % 2 == 1) << day;
    EXPECT_EQ(days.checkAgainAt, sunday.AddDays(day + daysUntil[day])) << day;
  }
}

TEST_F(ChallengeRules, ABarbarianStationOpensWhenThePreviousOneIsCompleted) {
  giveTable("ConfigBarbarianStation", R"(
    ["1"] = {Id = 1, Section = 1, Preposition = "0", TotalProgress = 4}, ["2"] = {Id = 2, Section = 1, Preposition = "1", TotalProgress = 4},
    ["3"] = {Id = 3, Section = 2, Preposition = "2", TotalProgress = 4})");
  const auto& state = AutumnManager::Instance();
  receive(G2C_Barbarian_Info{{.DictProgress = {{1, 4}, {2, 3}}, .ListBarbarian = {2}}});
  EXPECT_TRUE(state.DangerState(1));
  // A station (an enemy army) is defeated if its progress is full and ListBarbarian contains its id. Station 1 isn't in the list,
  // and the progress of station 2 isn't full. So neither is defeated, and the next stations, 2 and 3, stay closed.
  EXPECT_FALSE(state.DangerState(2) || state.DangerState(3));
  // Station 2 is found with its progress at 3 of 4, although it is still closed.
  EXPECT_EQ(state.TryGetBarianState(1)->Id, 2);

  // Now both conditions hold for stations 1 and 2. Station 3 opens too, although the station
  // before it belongs to another section.
  receive(G2C_Barbarian_Info{{.DictProgress = {{1, 4}, {2, 4}}, .ListBarbarian = {1, 2}}});
  EXPECT_TRUE(state.DangerState(2) && state.DangerState(3));
  EXPECT_EQ(state.TryGetBarianState(1), nullptr);
}

TEST_F(ChallengeRules, TheTowerShowsTheNextFloor) {
  using enum ETowerState;
  Node& tower = open("Page_ActivityTower");
  // The unlocked floor is shown if there is one, otherwise the last floor of the list. That's why
  // the third case shows floor 3 and not 2, with the button disabled. A completed last floor can
  // still be entered, but for the repeat award.
  const struct {
    std::vector<CLS_TowerInfo> floors;
    const char *shown, *awards;
    bool enters;
  } cases[]{
      {{{1, 已完成}, {2, 已解锁}, {3, 未解锁}}, "第2层", "首通奖励", true},
      {{{1, 已完成}, {2, 已完成}}, "第2层", "通关奖励", true},
      {{{1, 已完成}, {2, 未解锁}, {3, 未解锁}}, "第3层", "首通奖励", false},
  };
  for (const auto& each : cases) {
    receive(G2C_Tower_Info{.ListTowerInfo = each.floors});
    EXPECT_EQ(text(tower, "Txt_TowerNow"), each.shown);
    EXPECT_EQ(text(tower, "Txt_RewardText"), each.awards);
    EXPECT_EQ(tower.findDeep("Btn_Enter")->get<ui::Button>()->interactable(), each.enters);
  }
  // An empty list has no floor to show, so the whole block is hidden.
  receive(G2C_Tower_Info{});
  EXPECT_FALSE(tower.findDeep("Tran_TowerInfo")->activeSelf());
}

TEST_F(ChallengeRules, VacantArenaRanksShowADefaultOpponent) {
  // Both have rank 11, so the missing name makes the difference, not the rank. The named player
  // keeps his own score and portrait.
  const ArenaFighter keeper({.Rank = 11}), lord({.Rank = 11, .Name = "刘表", .Score = 7, .HeadIndex = 1});
  EXPECT_EQ(keeper.Name, "百战宿将");
  EXPECT_EQ(keeper.portrait, "head_huangzhong");
  EXPECT_GT(keeper.Score, 0);
  EXPECT_EQ(lord.Score, 7);
  EXPECT_EQ(lord.portrait, "head_lord_female");
}

TEST_F(ChallengeRules, LadderEntriesAreSortedAndRankedByPage) {
  // Pages count from 0 and hold 100 entries, so page 2 starts at rank 2 * 100 + 1 = 201. The two
  // players with score 9 stay in the order in which they were sent.
  receive(G2C_Theater_Top{.Page = 2, .ListScore = {{.Puid = 1, .Score = 5}, {.Puid = 2, .Score = 9}, {.Puid = 3, .Score = 9}}});
  std::vector<std::pair<int, int>> ranks;
  for (const auto& entry : DrillBattlePro::Instance().DrillRankTop) ranks.emplace_back(entry.Rank, entry.Puid);
  EXPECT_EQ(ranks, (decltype(ranks){{201, 2}, {202, 3}, {203, 1}}));
}

TEST_F(ChallengeRules, AnOpenScreenRefreshesWhenTheLadderOpensOrCloses) {
  UIDataManager::SetServerTime({2030, 1, 1, 11, 59});
  open("Page_DrillBattle");
  // The request is repeated only when the state changes: at 12:00, and again by 15:00. At 13:00
  // nothing has changed, so nothing may be sent.
  for (const auto& [hour, asked] : {std::pair{12, Names{"C2G_THEATER_INFO"}}, {13, Names{}}, {15, Names{"C2G_THEATER_INFO"}}}) {
    sent.clear();
    UIDataManager::SetServerTime({2030, 1, 1, hour});
    frames(4);
    EXPECT_EQ(sent, asked) << hour;
  }
}

// The player starts the search for an opponent on the screen where he chooses his generals. The server's answer may arrive before
// the screen of the drill hall is open again.
TEST_F(ChallengeRules, ASearchIsShownIfItsAnswerArrivedBeforeTheScreenOpened) {
  // No screen is open yet, so the search has to be remembered outside the screen.
  receive(G2C_Theater_Matching{});
  Node& hall = open("Page_DrillBattle");
  EXPECT_TRUE(hall.findDeep("Tran_matching")->activeSelf());
  receive(G2C_Theater_NotifyMatchingEnd{});
  EXPECT_FALSE(hall.findDeep("Tran_matching")->activeSelf());
}

TEST_F(ChallengeRules, GoodsThatTheServerDoesntCountShowTheirFullLimit) {
  // Both goods share a title and a subtitle, so that they appear in the same list.
  giveTable("ConfigShopUnmatched", R"(["1"] = {Id = 1, ShopTitle = 1, SubTitle = 101, BuyLimit = 3},
                                      ["2"] = {Id = 2, ShopTitle = 1, SubTitle = 101, BuyLimit = 2})");
  Node& shop = open("Page_MatchShop");
  // The answer mentions only item 2, with 0 left. Item 1 is missing, which means that nothing was
  // bought: its limit of 3 is shown.
  receive(G2C_Unmatched_ShopInfo{.ShopInfo = {.DictCanBuy = {{2, 0}}}});
  frames(2);
  std::vector<std::string> left;
  shop.visit([&](Node& node) {
    if (node.name == "Sol_MatchStoreItem(Clone)") left.push_back(text(node, "Txt_State"));
  });
  ASSERT_EQ(left.size(), 2u);
  // The brackets belong to the markup around the number. With them, ">0<" can't match a number
  // such as 10.
  EXPECT_NE(left[0].find(">3<"), std::string::npos) << left[0];
  EXPECT_NE(left[1].find(">0<"), std::string::npos) << left[1];
}

}  // namespace
