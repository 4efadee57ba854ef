// Tests the rules for buildings in the player's city: instant completion, speed-up items, requirements. Uses the game's real
// tables.
#include "data/tables/buildings.h"

#include "app_fixture.h"
#include "data/UserDataManagerServer.h"
#include "data/building_types.h"
#include "data/lord.h"
#include "features/buildings/BuildResViewMgr.h"
#include "features/buildings/Page_CityDepot.h"
#include "features/buildings/Page_CityWall.h"
#include "features/buildings/finish_price.h"
#include "features/buildings/sciences.h"
#include "features/buildings/speedup_proposal.h"
#include "handlers/Speedup.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

// Uses a poor lord whose exact amounts matter: costs of 100 silver and 50 wood are just covered,
// one more is a shortage, and all grain is missing.
class Buildings : public WithApp {
protected:
  Buildings() { UserDataManagerServer::SetUserInfoBase({.Silver = 100, .Wood = 50, .Food = 0, .Level = 3}); }
};

TEST_F(Buildings, InstantCompletionIsPricedByStartedMinutes) {
  // The first 60 minutes cost one ingot each, later ones half an ingot, rounded up. So 62 minutes
  // cost 60 + 1, 480 cost 60 + 210, and 481 cost 60 + 210.5, which becomes 271.
  const std::pair<float, int> cases[]{{0, 0}, {0.1f, 1}, {1, 1}, {60, 60}, {60.5f, 61}, {62, 61}, {480, 270}, {481, 271}};
  for (const auto& [minutes, ingots] : cases) EXPECT_EQ(GetTimeCostIngot(minutes), ingots) << minutes;
  // The price in gold pieces is ten times that in ingots: 61 * 10.
  EXPECT_EQ(FreeNumberOfGoldPiecesNeed(62), 610);
}

TEST_F(Buildings, OnlyMissingResourcesCostIngots) {
  EXPECT_EQ(GetConsumeCost({.silver = 100, .wood = 50}), 0);
  EXPECT_EQ(GetConsumeCost({.silver = 101}), 1);
  // Every 1,000 missing units cost an ingot, and a started thousand counts in full. Grain and wood
  // each lack 10,000 here, since 50 wood are in stock, which makes 10 + 10.
  EXPECT_EQ(GetConsumeCost({.food = 10'000, .wood = 10'050}), 20);
}

TEST_F(Buildings, TheLastMinuteIsFreeIfNoResourcesAreMissing) {
  UserDataManagerServer::SetUserInfoBase({.Silver = 100, .Wood = 50, .Iron = 1, .Food = 1});
  const auto price = [](float minutes, const CLS_BuildingPlayerInfo& building) {
    return timePrices().ingotsToFinish(minutes, building, lord());
  };
  EXPECT_EQ(price(1, {.CostWood = 49}), 0);
  EXPECT_EQ(price(1.5f, {.CostWood = 49}), 2);
  // With 10,000 wood missing, the last minute isn't free any more: 10 ingots for the wood and 1
  // for the time.
  EXPECT_EQ(price(1, {.CostWood = 10'050}), 11);
  // A building under construction has already been paid for, so its costs are not counted again.
  EXPECT_EQ(price(1, {.IsInBuilding = true, .CostWood = 10'050}), 0);
}

TEST_F(Buildings, InstantSoldiersCostTheirTimeAndMissingResources) {
  // Unlike buildings, soldiers have no free last minute.
  EXPECT_EQ(CalculateTheWing(1, {.wood = 50}), 1);
  EXPECT_EQ(CalculateTheWing(62, {}), 61);
  EXPECT_EQ(CalculateTheWing(60, {.food = 10'000}), 70);
}

TEST_F(Buildings, TheNumberOfTrapsIsLimitedByRoomAndMaterials) {
  // 50 wood are enough for three traps of 16 each, with 2 wood left over. In the next line the
  // room for 2 is the tighter limit.
  EXPECT_EQ(buildableTraps(10, "11_0_16"), 3);
  EXPECT_EQ(buildableTraps(2, "11_0_16"), 2);
  EXPECT_EQ(buildableTraps(10, "11_0_7|15_0_1"), 7);  // the second material isn't enough for one trap, so it's ignored
}

TEST_F(Buildings, ResearchNeedsLevelsAndOnlyWoodIronAndGrain) {
  // Gives one building, one science and the wood. The 0 in ConditionScience adds no entry, 103
  // asks for level 3, and the costs that begin with 1 and 12 are left out.
  const auto needs = GetScienceNeeds({.ConditionBuild2 = 2, .ConditionScience = "0|103", .Expend = "1_0_999|11_0_50|12_0_5"});
  ASSERT_EQ(needs.size(), 3U);
  EXPECT_EQ(needs[0].Name, "LangAcademy_16");
  EXPECT_EQ(needs[1].NeedNumber, 3);
  EXPECT_EQ(needs[2].resource, EUseEffect::木材);
  // The cost of 999 is ignored here as well; only the wood decides, and exactly 50 is enough.
  EXPECT_TRUE(CanLearn({.Expend = "1_0_999|11_0_50"}));
  EXPECT_FALSE(CanLearn({.Expend = "11_0_51"}));
}

TEST_F(Buildings, SpeedUpItemsAreChosenWithLittleWaste) {
  constexpr int five = 66000001, fifteen = 66000002, hour = 66000003;
  using Items = std::vector<std::pair<int, int>>;
  // The items last 300, 900 and 3,600 seconds, and larger ones are listed first. For 4,000
  // seconds, one hour leaves 400, which takes two items of five minutes: 4,200 in all. For 600
  // seconds, the single item of 900 is used alone, since adding the one of 300 would only waste
  // it.
  const struct {
    Items owned;
    int seconds;
    Items used;
    int saved;
  } cases[]{
      {{{five, 10}, {hour, 2}}, 4000, {{hour, 1}, {five, 2}}, 4200},
      {{{hour, 2}, {five, 5}}, 7200, {{hour, 2}}, 7200},
      {{{hour, 1}, {fifteen, 1}, {five, 1}}, 9000, {{hour, 1}, {fifteen, 1}, {five, 1}}, 4800},  // not enough items
      {{{hour, 3}}, 10, {{hour, 1}}, 3600},
      {{{five, 1}, {fifteen, 1}}, 600, {{fifteen, 1}}, 900},
      {{{five, 3}}, 0, {}, 0},
      {{{five, 0}, {1, 5}}, 100, {}, 0},  // one stack is empty, the other isn't a speed-up item
  };
  for (const auto& each : cases) {
    std::vector<CLS_ShopGoodsInfo> owned;
    for (const auto& [id, count] : each.owned) owned.push_back({.Id = id, .Count = count});
    const auto proposal = CalculateTheRequiredItems(owned, each.seconds);
    Items used;
    for (const auto& item : proposal.items) used.emplace_back(item.Id, item.Count);
    EXPECT_EQ(used, each.used);
    EXPECT_EQ(proposal.seconds, each.saved);
  }
}

TEST_F(Buildings, TheSpeedUpPageClosesWhenTheJobIsOver) {
  CLS_BuildingPlayerInfo barracks{.Id = 22, .BuildingType = int(EBuildingType::步兵营), .Level = 1, .IsInBuilding = true};
  barracks.RecruitInfo = {.Id = 22, .ERecruitStatus = int(ERecruitStatus::募兵中)};
  CLS_ScienceInfo science{.ScienceType = 1, .IsInLearning = true};
  // Stores both jobs again, as an update from the server would. The page learns of a change only
  // after this call.
  const auto tell = [&] {
    UserDataManagerServer::SetFiefBuildingItemData(barracks);
    UserDataManagerServer::SetFiefScienceInfoData(science);
  };
  const auto isPageOpen = [] {
    frames(2);
    return MainManager::UI().isOpen("Page_GeneralSpeed");
  };
  // The barracks recruits and is being upgraded at once, both under id 22. Ending the recruitment
  // must close the page while the upgrade still runs, so the page has to tell jobs apart by kind
  // as well as by id.
  const struct {
    ESpeedup kind;
    int id;
    std::function<void()> end;
  } cases[]{{ESpeedup::募兵, 22, [&] { barracks.RecruitInfo.ERecruitStatus = int(ERecruitStatus::募兵完成); }},
            {ESpeedup::兵法, 1, [&] { science.IsInLearning = false; }},
            {ESpeedup::建筑, 22, [&] { barracks.IsInBuilding = false; }}};
  tell();
  for (const auto& [kind, id, end] : cases) {
    GameMsgHandler::Send_Player_SpeedupInfo(id, kind);
    MainManager::OpenUI().OpenWith("Page_GeneralSpeed", G2C_Player_SpeedupInfo{.EndMs = 90'000});
    // The page opens over several frames. The limit of 100 keeps the test from hanging if it
    // doesn't open.
    for (int i = 0; i < 100 && !MainManager::UI().checkTargetUIActive("Page_GeneralSpeed"); ++i) frames(1);
    // An update in which the job still runs must leave the page open.
    tell();
    EXPECT_TRUE(isPageOpen()) << int(kind);
    end();
    tell();
    EXPECT_FALSE(isPageOpen()) << int(kind);
  }
}

TEST_F(Buildings, RequirementsShowWhatIsMissing) {
  // Level 3 and 100 silver are met exactly, while 51 wood is one more than the lord has.
  const auto needs = BuildResViewMgr::GetUpdateResInfo(
      {.CostTime = TimeSpan::FromSeconds(90), .CostGold = 100, .CostFood = 0, .CostWood = 51}, 3);
  ASSERT_EQ(needs.size(), 4U);  // level, silver, wood and time; no grain is needed
  EXPECT_TRUE(needs[0].met() && needs[1].met() && needs[3].met());
  EXPECT_FALSE(needs[2].met());
}

TEST(CityDepot, ItsNextSettlementIsOnSunday) {
  // 19 May 2024 is a Sunday. On a Sunday the date is that same day, even at 23:30, and on Monday
  // the 20th it moves on to the 26th. The result is midnight, whatever the time of `now`.
  for (const auto& [now, sunday] : {std::pair(DateTime(2024, 5, 15, 9), 19),
                                    {DateTime(2024, 5, 18, 23, 59), 19},
                                    {DateTime(2024, 5, 19, 23, 30), 19},
                                    {DateTime(2024, 5, 20), 26}})
    EXPECT_EQ(GetSundayDate(now), DateTime(2024, 5, sunday));
}

}  // namespace
