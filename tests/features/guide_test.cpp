/*
 * Plays two kinds of guide with simulated taps, messages and server answers, and checks what the
 * player sees and which progress the client asks the server to store. The fixture fills the guide
 * tables, opens a small page to point at, and replaces two Lua functions, so that requests end up
 * in the globals stored and echoes. A test then starts a guide, feeds in the answer as a changed
 * flag or a confirmation message, runs some frames and looks for parts of the guide's screen. The
 * frames matter, because steps appear and disappear over time and not within the call.
 */
#include <lua.h>

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "data/UserDataManagerServer.h"
#include "data/account.h"
#include "engine/display.h"
#include "engine/input.h"
#include "engine/ui/stage.h"
#include "features/guide/GuideManager.h"
#include "features/guide/SystemGuideManager.h"
#include "features/guide/VisitManager.h"
#include "handlers/Confirm.h"
#include "handlers_fixture.h"
#include "protocol/core/Info.h"
#include "tables_fixture.h"
#include "ui/OpenUIManager.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace {

// A page for the guides to point at. It counts the taps that reach its button, which shows whether
// the guide's overlay lets a tap through.
class Page_Guided : public UIBase {
public:
  Button Btn_get{this, "Tran_rows/Btn_get"};
  int taps = 0;

protected:
  void OnLoadedUIObj() override {
    // The button gets a fixed place and size, away from the point (-200, -100) that a test later
    // taps in order to miss it.
    Btn_get.node().changeRect([](Rect& rect) { rect = {.anchoredPosition = {200, 100}, .sizeDelta = {120, 40}}; });
    setOnClick([this] { ++taps; }, Btn_get);
  }
};

// Tests the guides for new players and for single features. answer() simulates that the server has stored the current step of the
// guide for new players.
class Guides : public WithHandlers {
protected:
  Guides() {
    // Static, so it is created with the first test and stays for all later ones.
    static const Screen<Page_Guided> screen;
    // Each step leads to the one in NextGuide. Step 3 names Btn_gone, which Page_Guided doesn't
    // declare, to test a step whose target can't be found.
    giveTable("ConfigGuide", R"(
      ["1"] = {Id = 1, Coordinate = "Page_Guided", Position = "1", Text = "hello", SignEnd = 1, NextGuide = 2},
      ["2"] = {Id = 2, Coordinate = "Page_Guided|Btn_get", Position = "1", GuideType = 1, Arrows = 2, Tips = "take it", SignEnd = 1, NextGuide = 3},
      ["3"] = {Id = 3, Coordinate = "Page_Guided|Btn_gone", Position = "1", GuideType = 1, SignEnd = 1, NextGuide = 9})");
    // The first three digits of an Id are the guide and the last three the step, so DoGuide(221)
    // runs 221001, 221002 and 221003. Puase = 1 makes a guide wait after that step until Resume().
    giveTable("SyTeacher", R"(
      ["221001"] = {Id = 221001, Coordinate = "Page_Guided", Position = "4", Text = "advance", Puase = 0},
      ["221002"] = {Id = 221002, Coordinate = "Page_Guided|Btn_get", Position = "4", GuideType = 1, Puase = 1},
      ["221003"] = {Id = 221003, Coordinate = "Page_Guided", Position = "4", Text = "done"},
      ["222001"] = {Id = 222001, Coordinate = "Page_CityUI", Text = "sieges", Puase = 1},
      ["223001"] = {Id = 223001, Coordinate = "Page_CityUI", Text = "clans"},
      ["223002"] = {Id = 223002, Coordinate = "", Text = "join one"},
      ["113001"] = {Id = 113001, Coordinate = "Page_CityUI", Position = "3", Text = "exile"})");
    // The replacements record requests instead of sending them. stored keeps only the last value,
    // whatever its group and index, and echoes adds up the counts. Neither is reset within a test
    // unless the test does it.
    MainManager::Lua().mLuaEnv->run(R"(
      stored = 0; echoes = 0
      hotfix("GameMsgHandler.Send_ModifyFlag", function(group, index, value) stored = value end)
      hotfix("GameMsgHandler.Send_All_Base_Confirm", function(count) echoes = echoes + count end))");
    // The type is set without loading a scene. It matters because CheckGuide() refuses to start a
    // guide in the Login scene.
    MainManager::Scene().sceneType = GameSceneManager::SceneType::MainCity;
    UserDataManagerServer::SetUserInfoMisc({});
    MainManager::UI().OpenUI<Page_Guided>(EUIOderType::SupUI);
    frames(3);
  }

  // Reads a Lua global as an integer. A global that is missing or not a number gives 0, so a
  // misspelt name looks like "nothing stored". The pop leaves the Lua stack as it was.
  static int number(const char* global) {
    auto* lua = MainManager::Lua().mLuaEnv->state();
    lua_getglobal(lua, global);
    const int value = int(lua_tointeger(lua, -1));
    lua_pop(lua, 1);
    return value;
  }
  // Flag 1 holds the step of the guide for new players, and -1 means that this guide is over. The
  // recorded value goes back unchanged, so the client must have asked to store something first.
  static void answer() { receive(G2C_Info_ChangeFlagClient{1, number("stored")}); }
  static void tap(Node& node) {
    input().tap(node);
    frames(5);
  }
  static int tapsOnPage() { return MainManager::UI().GetTargetUI<Page_Guided>()->taps; }
  // Gives null if the screen isn't open, the path doesn't exist or the node is inactive. A test
  // for absence therefore accepts all three, while a test for presence needs a visible part.
  static Node* part(const char* page, const char* path) {
    const auto* screen = MainManager::UI().GetTargetUI(page);
    auto* node = screen ? screen->mUIShowObj->find(path) : nullptr;
    return node && node->active() ? node : nullptr;
  }
};

// Both guide screens have the same two paths. Steps with GuideType = 1 use the target around a
// control, and the others use the curtain.
constexpr char newcomers[] = "Page_NewbieGuide", tours[] = "Page_SystemGuide";
constexpr char curtain[] = "Tran_Newbie/Img_BGone", target[] = "Img_Click_GuideNeedCheckThroughUI";

TEST_F(Guides, OnlyTheHighlightedControlContinuesTheGuide) {
  auto& guide = GuideManager::Instance();
  ASSERT_TRUE(guide.CheckGuide());
  EXPECT_EQ(number("stored"), 1);
  EXPECT_FALSE(part(newcomers, curtain)) << "a step shows once the server has stored it";
  answer();
  frames(30);
  ASSERT_TRUE(part(newcomers, curtain));
  tap(*part(newcomers, curtain));
  EXPECT_EQ(number("stored"), 2);

  answer();
  frames(30);
  ASSERT_TRUE(part(newcomers, target));
  EXPECT_FALSE(part(newcomers, curtain));
  EXPECT_TRUE(part(newcomers, "Img_Click_GuideNeedCheckThroughUI/Img_ClicknameDown"));
  input().tap(display().toPixels({-200, -100, 0}));  // a tap beside the highlighted control does nothing
  frames(5);
  EXPECT_TRUE(part(newcomers, target));
  tap(*part(newcomers, target));
  // The tap on the highlight also reaches the page's own button, and the earlier tap beside it has
  // counted nothing.
  EXPECT_EQ(tapsOnPage(), 1);
  EXPECT_FALSE(part(newcomers, target));
  // The replaced Lua function has added up 3 requested confirmations. The message below takes the
  // place of the server's reply, and after it the guide asks to store step 3.
  EXPECT_EQ(number("echoes"), 3);
  MessageDispatcher::SendMessage(DispatcherName::Page_NewbieGuide_All_Base_Confirm);
  EXPECT_EQ(number("stored"), 3);

  answer();
  frames(30);
  // Step 3 has no control to highlight, so the guide asks to store its end instead of waiting for
  // a tap. The next answer() delivers this -1.
  EXPECT_EQ(number("stored"), -1);
  answer();
  frames(30);
  EXPECT_TRUE(guide.GuideIsEnd());
  EXPECT_FALSE(MainManager::UI().GetTargetUI(newcomers, false));
}

TEST_F(Guides, AfterAReconnectionAGuideStartsAtAnEarlierStep) {
  receive(G2C_Info_ChangeFlagClient{1, 2});
  auto& guide = GuideManager::Instance();
  // A refused check gives 0 here, because stored would still hold the number from the check
  // before.
  const auto storedByCheck = [&] { return guide.CheckGuide() ? number("stored") : 0; };
  EXPECT_EQ(storedByCheck(), 1) << "the first check after the start";
  EXPECT_EQ(storedByCheck(), 2) << "the second check, after entering the city again";
  // The flag from the server is still 2. This member alone makes the next check go back to step 1,
  // as the first check did.
  guide.mIsReConnet = true;
  EXPECT_EQ(storedByCheck(), 1);
  MainManager::Scene().sceneType = GameSceneManager::SceneType::Login;
  EXPECT_EQ(storedByCheck(), 0);
}

TEST_F(Guides, AFeaturesGuidePlaysOnceAfterTheNewcomersGuide) {
  auto& tour = SystemGuideManager::Instance();
  AppMain::mode = AppMode::Test;
  // Nothing may start yet, because flag 1 doesn't say -1. The same call works once the flag has
  // arrived.
  tour.DoGuide(EFirstSysTech::进阶引导);
  EXPECT_FALSE(tour.IsDoSysGuide());
  receive(G2C_Info_ChangeFlagClient{1, -1});
  tour.DoGuide(EFirstSysTech::进阶引导);
  EXPECT_EQ(number("stored"), 0) << "a guide counts as seen when its first step appears";
  frames(10);
  ASSERT_TRUE(part(tours, curtain));
  EXPECT_EQ(number("stored"), 1);
  // Takes the place of the server's confirmation that guide 221 has been seen. The last DoGuide()
  // of this test must then start nothing.
  receive(G2C_Info_ChangeFlagClient{40221, 1});
  tap(*part(tours, curtain));
  MessageDispatcher::SendMessage(DispatcherName::Page_SystemGuide_All_Base_Confirm);
  frames(10);
  ASSERT_TRUE(part(tours, target));
  tap(*part(tours, target));
  EXPECT_EQ(tapsOnPage(), 1);
  EXPECT_EQ(tour.mSystemGuideId, 221002) << "the guide waits";

  // Step 221002 has Puase = 1, so the guide stays there after the tap. Resume() and the
  // confirmation together bring it to 221003, the last step, whose tap ends the guide.
  tour.Resume();
  MessageDispatcher::SendMessage(DispatcherName::Page_SystemGuide_All_Base_Confirm);
  frames(10);
  tap(*part(tours, curtain));
  EXPECT_FALSE(tour.IsDoSysGuide());
  tour.DoGuide(EFirstSysTech::进阶引导);
  EXPECT_FALSE(tour.IsDoSysGuide()) << "a guide plays once for each player";
}

TEST_F(Guides, AGuideEndsIfItsNextStepCantCome) {
  auto& tour = SystemGuideManager::Instance();
  AppMain::mode = AppMode::Test;
  tour.DoGuide(113);
  frames(60);
  EXPECT_FALSE(tour.IsDoSysGuide()) << "the player has no fort";

  for (const bool refused : {false, true}) {
    // The mishap strikes twice in each round: first while a step is visible, which must survive
    // it, then after the tap, while the guide waits for its next step. At that point a refusal
    // ends the guide, but a reconnection doesn't.
    const auto mishap = [&] {
      if (refused) MessageDispatcher::SendMessage(DispatcherName::ServerFailEvent);
      else tour.OnReconnected();
      frames(3);
    };
    tour.DoGuide(221);
    frames(15);
    mishap();
    ASSERT_TRUE(part(tours, curtain)) << "a visible step doesn't need the server";
    tap(*part(tours, curtain));
    mishap();
    EXPECT_EQ(tour.IsDoSysGuide(), !refused) << "after a reconnection, the step begins again";
    // After a reconnection the guide is still running, so it must be ended before the next round
    // starts it again.
    tour.EndGuide();
    frames(15);
  }
}

TEST_F(Guides, FeaturesGuidesWaitUntilThePlayerHasClosedWhatHeVisits) {
  auto& tour = SystemGuideManager::Instance();
  AppMain::mode = AppMode::Test;
  receive(G2C_Info_ChangeFlagClient{1, -1});
  // The fixture opened this page before begin(). It is closed and opened again so that it belongs
  // to the visit.
  MainManager::UI().CloseUI("Page_Guided");
  VisitManager::Instance().begin();
  MainManager::UI().OpenUI<Page_Guided>(EUIOderType::SupUI);
  // Both guides are requested during the visit and have to wait. They play in the order of these
  // calls once the page is closed.
  tour.DoGuide(222);
  tour.DoGuide(223);
  frames(120);
  EXPECT_FALSE(tour.IsDoSysGuide());
  EXPECT_EQ(number("stored"), 0) << "nobody has seen them yet";
  MainManager::UI().CloseUI("Page_Guided");
  for (const int step : {222001, 223001, 223002}) {  // the second tour starts although the first is paused
    frames(60);
    MessageDispatcher::SendMessage(DispatcherName::Page_SystemGuide_All_Base_Confirm);
    frames(10);
    ASSERT_TRUE(part(tours, curtain));
    EXPECT_EQ(tour.mSystemGuideId, step);
    tap(*part(tours, curtain));
  }
  EXPECT_FALSE(tour.IsDoSysGuide());
}

TEST_F(Guides, AFeaturesGuideCountsAsSeenOnlyIfItWasStartedAsOnceOnly) {
  auto& tour = SystemGuideManager::Instance();
  AppMain::mode = AppMode::Test;
  receive(G2C_Info_ChangeFlagClient{1, -1});
  tour.DoGuide(222);
  tour.DoGuide(223);
  // This value means guide 223 too, which already waits because of the call by number. The two
  // requests become one guide that counts as seen when 223001 appears.
  tour.DoGuide(EFirstSysTech::困难引导11);
  frames(60);
  ASSERT_TRUE(part(tours, curtain));
  EXPECT_EQ(number("stored"), 0) << "a new level has started this guide";
  tap(*part(tours, curtain));
  frames(60);
  // The reconnection must not make the client forget that guide 223 was also started as once only.
  tour.OnReconnected();
  frames(60);
  ASSERT_TRUE(part(tours, curtain));
  EXPECT_EQ(tour.mSystemGuideId, 223001);
  EXPECT_EQ(number("stored"), 1) << "both rules have started this guide";

  tour.EndGuide();
  // stored still holds the 1 from guide 223 and would hide the result of the next part.
  MainManager::Lua().mLuaEnv->run("stored = 0");
  tour.DoGuide(EFirstSysTech::关卡引导24);
  // The start as once only belongs to the account before this call. The same guide, started by
  // number afterwards, must not count as seen.
  forgetAccount();
  tour.DoGuide(222);
  frames(60);
  ASSERT_TRUE(part(tours, curtain));
  EXPECT_EQ(number("stored"), 0) << "another account had to see this guide";
}

TEST_F(Guides, AFeaturesGuideBeginsAgainWhenThePlayerReturnsToItsScene) {
  auto& tour = SystemGuideManager::Instance();
  AppMain::mode = AppMode::Test;
  receive(G2C_Info_ChangeFlagClient{1, -1});
  giveTable("SyTeacher", R"(["223001"] = {Id = 223001, Coordinate = "Page_CityUI", Position = "1", Time = 0.1})");
  // Loads the same scene each time and changes only its type. A failed ASSERT leaves just this
  // lambda, not the test.
  const auto go = [](GameSceneManager::SceneType scene) {
    ASSERT_TRUE(MainManager::Scene().LoadScene(GameSceneName::Login, scene));
    frames(200);
  };
  for (const bool leavesAccount : {false, true}) {
    tour.DoGuide(EFirstSysTech::困难引导11);
    frames(3);
    MainManager::OpenUI().HideCityUI();  // a full screen covers the city before the first step appears
    frames(60);
    EXPECT_TRUE(tour.IsDoSysGuide());
    EXPECT_FALSE(part(tours, curtain));
    go(GameSceneManager::SceneType::Map);
    // On the map the guide isn't running, but it is remembered. Back in the city it begins again,
    // unless the account was forgotten in between.
    EXPECT_FALSE(tour.IsDoSysGuide());
    if (leavesAccount) forgetAccount();
    go(GameSceneManager::SceneType::MainCity);
    EXPECT_EQ(part(tours, curtain) != nullptr, !leavesAccount);
    EXPECT_EQ(number("stored"), 1);
    tour.EndGuide();
    frames(15);
  }
}

TEST_F(Guides, AGuideGoesBackIfThePlayerClosesItsScreen) {
  // The arrival of the flag is enough to run step 2, which points at a button of Page_Guided.
  // Without that page the step has no target, so the guide asks to store step 1 again.
  receive(G2C_Info_ChangeFlagClient{1, 2});
  frames(2);
  MainManager::UI().CloseUI("Page_Guided");
  frames(90);
  EXPECT_EQ(number("stored"), 1);
}

TEST_F(Guides, TheHighlightSurroundsItsTargetAndClosesWithTheScreen) {
  receive(G2C_Info_ChangeFlagClient{1, -1});
  auto& page = *MainManager::UI().GetTargetUI<Page_Guided>();
  Node& button = page.Btn_get.node();
  // Moves the pivot to the top left corner. The centre of the 120 by 40 button is now 60 to the
  // right of its position and 20 below it, so a highlight placed at the position itself would fail
  // the test.
  button.changeRect([](Rect& rect) { rect.pivot = {0, 1}; });
  const auto circle = [] { return part("Page_GameTipsEffect", "Tran_BanditsEffObj"); };

  MainManager::OpenUI().OpenGameTipsUI(page, button);
  frames(5);
  ASSERT_TRUE(circle());
  const auto [min, max] = ui::areaOf(button);
  // Both points are in pixels, and less than one pixel of difference is allowed for rounding.
  EXPECT_LT(glm::distance(display().toPixels(circle()->worldPosition()), (min + max) / 2.f), 1);

  // The highlight must vanish within this call, since no frame runs before the check.
  MainManager::OpenUI().HideCityUI();  // the game calls this when a full-screen page opens
  EXPECT_FALSE(circle());
  MainManager::UI().CloseUI(page);
  MainManager::OpenUI().OpenGameTipsUI(page, button);  // a late answer from the server can cause this call
  frames(5);
  EXPECT_FALSE(circle());
}

}  // namespace
