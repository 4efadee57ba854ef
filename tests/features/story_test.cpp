// Tests the rules and screens of the story battles.
#include "data/screen_state.h"
#include "data/tables/levels.h"
#include "engine/input.h"
#include "handlers_fixture.h"
#include "stores/StoryLevelData.h"
#include "stores/StoryLineInterfaceData.h"
#include "tables_fixture.h"
#include "ui/OpenUIManager.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace {

using enum EStationState;

class StoryScreens : public WithHandlers {
protected:
  StoryLevelData& story = StoryLevelData::Instance();

  StoryScreens() { receive(G2C_Info_PushAll{{.Level = 20, .Spirit = 35}}); }
  // The link and the stores are global and outlive a test, so they're cleared for the next one.
  // The first test, for example, leaves a link to "shop".
  ~StoryScreens() override {
    UIDataManager::ResetUIName();
    forgetAccount();
  }

  static bool shows(std::string_view screen) { return MainManager::UI().checkTargetUIActive(screen); }
  static Node& find(std::string_view screen, std::string_view path) {
    return *MainManager::UI().GetTargetUI(screen)->mUIShowObj->findDeep(path);
  }
  static std::string text(std::string_view screen, std::string_view path) { return find(screen, path).get<ui::Text>()->text(); }
  void tap(std::string_view screen, std::string_view path) {
    sent.clear();
    input().tap(find(screen, path));
    frames(4);
  }
  // Advances the game in steps of 0.05 seconds instead of one jump, so that timers run as in
  // normal play. Rounding can add a step, so a wait shouldn't end exactly at the moment that a
  // test checks.
  void pass(double seconds) {
    for (double passed = 0; passed < seconds; passed += 0.05) engine().step(0.05);
  }
  // The screen opens before its data arrives: first the last sections reached, then the stations.
  // The messages sent meanwhile are dropped at the end, so tests see only later ones.
  void openMap(G2C_Station_Info stations) {
    MainManager::OpenUI().OpenStoryLevel({}, true);
    frames(4);
    receive(G2C_Station_Section{.SectionId = 101, .SectionIdHard = 201});
    receive(stations);
    frames(4);
    sent.clear();
  }
};

// Returns `count` stations (battles of the story) that the player has won, with the ids `first`, `first` + 1 and so on. Each bit
// of `stars` is one star.
G2C_Station_Info won(int first, int count, std::int64_t stars) {
  G2C_Station_Info info;
  for (int id = first; id < first + count; ++id) info.DicStation[id] = {{.Id = id, .StationState = stars}, 已通关};
  return info;
}

TEST_F(StoryScreens, ALinkOpensItsSectionOrTheLastOneReached) {
  // The answer names 102 and 201 as the last sections reached. Without a link, the section already
  // shown stays, unless there is none (-1) or a reset is due; then 102 is chosen. A link to
  // "story" wins over both, but 202 isn't reached yet, so 201 is taken, and the unknown 999 is
  // ignored. A link to another system, such as "shop", doesn't count.
  const struct {
    const char *system, *tab;
    int shown;
    bool reset;
    int asked;
  } cases[]{
      {"", "", -1, false, 102},        {"", "", 101, false, 101},        {"", "", 101, true, 102},
      {"story", "101", -1, true, 101}, {"story", "202", -1, false, 201}, {"story", "999", 101, false, 101},
      {"shop", "101", -1, false, 102},
  };
  for (const auto& each : cases) {
    UIDataManager::ui_name_tab0 = each.system;
    UIDataManager::ui_name_tab1 = each.tab;
    story.mCurrentSectionId = each.shown;
    story.mReset = each.reset;
    receive(G2C_Station_Section{.SectionId = 102, .SectionIdHard = 201});
    EXPECT_EQ(story.mCurrentSectionId, each.asked) << each.system << each.tab << " " << each.shown;
    // One answer uses up the reset, even if a link decided the section.
    EXPECT_FALSE(story.mReset);
  }
}

TEST_F(StoryScreens, StarsAreEarnedByVictoryTimeAndLosses) {
  giveTable("ConfigStation",
            R"(["1"] = {Id = 1, ConditionStar2 = 90999, ConditionStar3 = 2, ConditionType2 = 2, IntroStar2 = "{0}s"})");
  story.mCurrentStationId = 1;
  // Bit 0 stands for the victory, bit 1 for the time and bit 2 for the losses. A time of 90
  // satisfies the condition of 90999 ms, so only its whole seconds count; 89.9 is too short.
  // Losses must stay below 2. The text of the condition keeps the fraction.
  EXPECT_EQ(story.GetStarFlag(true, 90, 1), 0b111);
  EXPECT_EQ(story.GetStarFlag(true, 89.9f, 2), 0b001);
  EXPECT_EQ(story.GetStarFlag(false, 100, 0), 0b110);
  EXPECT_EQ(StoryLevelData::GetLevelCondition(2, *ConfigUtil::mConfigStationData[1]), "90.999s");
}

TEST_F(StoryScreens, AChestWithoutEnoughStarsOnlyShowsItsContent) {
  auto stations = won(101, 7, 0b111);  // 7 stations with 3 stars each
  // Marks a chest as already claimed. Chest 0 therefore only shows its content, just like chest 2,
  // for which 21 stars aren't enough; chest 1 can be claimed.
  stations.BoxState = int(EFlag::Flag1);
  openMap(stations);
  EXPECT_EQ(text("Page_StoryLevel", "Txt_curStarNum"), "21/30");
  for (const char* chest : {"Tran_Stars/Tran_Chest_0/Btn_Chest_0", "Tran_Stars/Tran_Chest_2/Btn_Chest_2"}) {
    tap("Page_StoryLevel", chest);
    EXPECT_EQ(sent, Names{});
    ASSERT_TRUE(shows("Page_BoxShow"));
    MainManager::UI().CloseUI("Page_BoxShow");
    frames(10);
  }
  tap("Page_StoryLevel", "Tran_Stars/Tran_Chest_1/Btn_Chest_1");
  EXPECT_EQ(sent, Names{"C2G_STATION_REWARD"});
}

TEST_F(StoryScreens, TheMapRefreshesWhenStaminaRecovers) {
  openMap({.SpiritInfo = {.Spirit = 35, .SpiritRecoveryTime = 2 * ticksPerSecond}});
  pass(4);
  // The recovery takes two seconds, but the map asks for new data later, between 4 and 5.5
  // seconds. The list isn't cleared in between, so the next check also proves that it asks only
  // once.
  EXPECT_EQ(sent, Names{});
  pass(1.5);
  EXPECT_EQ(sent, Names{"C2G_STATION_INFO"});

  receive(G2C_Station_Info{.SpiritInfo = {.Spirit = 999}});
  sent.clear();
  pass(5);
  EXPECT_EQ(text("Page_StoryLevel", "Txt_remainTiliTime"), "--:--");
  EXPECT_EQ(sent, Names{});
}

TEST_F(StoryScreens, StaminaAndDailyAttemptsLimitRaids) {
  // Station 1101 allows three battles or raids per day. A raid (an instant victory) costs ten stamina.
  auto stations = won(1101, 1, 0b111);
  MainManager::OpenUI().OpenStoryChapter(int(EUIOderType::SupUI), 1101);
  frames(4);
  // Returns the most raids the slider allows: the smaller of stamina / 10 and 3 - fought. With 29
  // stamina and no battles this is min(2, 3) = 2; with 100 stamina and two battles, min(10, 1) =
  // 1.
  const auto most = [&](int stamina, int fought) {
    receive(G2C_Info_PushAll{{.Level = 20, .Spirit = stamina}});
    stations.DicStation[1101].Info.BattleTimes = fought;
    receive(stations);
    return find("Page_StoryChapt", "Sld_input").get<ui::Slider>()->max();
  };
  EXPECT_EQ(most(100, 0), 3);
  EXPECT_EQ(most(29, 0), 2);
  EXPECT_EQ(most(100, 2), 1);
  EXPECT_EQ(most(100, 3), 0);
  EXPECT_EQ(most(100, 0), 3);  // the player has bought new attempts
  tap("Page_StoryChapt", "Btn_Raid");
  // The maximum was 0 before, but the slider must not stay there.
  EXPECT_EQ(find("Page_StoryChapt", "Sld_input").get<ui::Slider>()->value(), 1);
  tap("Page_StoryChapt", "Btn_ColseRaid");
  most(100, 3);
  tap("Page_StoryChapt", "Btn_Go");
  EXPECT_TRUE(shows("Page_StoryChapt"));
  EXPECT_TRUE(MainManager::UI().PanelWindow().findDeep("Txt_Warning"));  // a purchase window offers to reset the daily attempts
}

TEST_F(StoryScreens, ANewLevelIsShownAfterTheAwardsOfARaid) {
  const auto raid = [&] {
    story.mCurrentSectionId = 101;
    // Must be set before the level-up arrives, because it holds the announcement back while the
    // awards of the raid are shown.
    story.mIsSweepingLevelUp = true;
    receive(G2C_Info_NotifyLevelUp{{20, 21}});
    receive(G2C_Station_Rush{{{}, {}}});
    pass(1.5);
    EXPECT_FALSE(shows("Page_General_Award") || shows("Page_RoleUpgrade"));
  };
  raid();
  MainManager::UI().CloseUI("Page_RushAward");  // nobody has tapped the page's button, so the map must show the player's level-up
  pass(0.3);
  // Reads the flag and clears it, so that the first raid can't affect the check after the second
  // one.
  EXPECT_TRUE(std::exchange(story.mIsNeedShowLevelUp, false));

  raid();
  tap("Page_RushAward", "Btn_Go");
  pass(0.3);
  EXPECT_TRUE(shows("Page_General_Award") || shows("Page_RoleUpgrade"));
  EXPECT_FALSE(story.mIsNeedShowLevelUp);
}

TEST_F(StoryScreens, EachLineOfADialogueHasItsOwnDuration) {
  giveTable("ConfigStory", R"(
    ["101"] = {Id = 101, ProtectionTime = 1500, PlayTime = 4999, Position = 2, Dialogue = "one"},
    ["102"] = {Id = 102, ProtectionTime = 0, PlayTime = 4000, Position = 2, Dialogue = "two"})");
  int ended = 0;
  MainManager::OpenUI().OpenStoryLine({.m_StoryLineID = 101, .m_rFunc = [&] { ++ended; }, .m_showBtn_Skip = false});
  pass(0.6);
  EXPECT_FALSE(find("Page_StoryLine", "Btn_Skip").activeSelf());
  // This tap comes within the protection time of 1500 ms and has no effect. The next one moves on
  // to the second text, which then stays for its own 4000 ms: it's still there after 3.5 seconds
  // and gone a second later.
  tap("Page_StoryLine", "Img_Click");
  EXPECT_EQ(text("Page_StoryLine", "Txt_Icon1Content"), "one");
  pass(0.7);
  tap("Page_StoryLine", "Img_Click");
  pass(3.5);  // the first text's time is over now, but the second text must stay
  EXPECT_EQ(text("Page_StoryLine", "Txt_Icon1Content"), "two");
  EXPECT_EQ(ended, 0);
  pass(1);
  EXPECT_EQ(ended, 1);
  EXPECT_FALSE(shows("Page_StoryLine"));
}

}  // namespace
