/*
 * Sends lines to the marquee through the UI manager, lets frames pass and reads the text that each
 * lane displays. Notices and players' lines wait separately, and the page closes when nothing is
 * left to run. The tests interrupt this with scene switches, windows, menus and a logout. The
 * numbers of frames depend on how long a text takes to cross the screen, so they must change
 * together with its speed.
 */
#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app_fixture.h"
#include "data/account.h"
#include "engine/ui/stage.h"
#include "stores/chat_store.h"
#include "ui/HorseLampDATA.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace {

using enum HorseLampDATA::Type;

class Marquee : public WithApp {
protected:
  // The count is the number of times the text runs. The frames let the page open and start the
  // line before a test looks at it.
  void say(std::uint8_t type, const std::string& text, int count = 1) {
    MainManager::UI().setHorseLamp({type, text, count});
    frames(3);
  }
  static bool open() { return MainManager::UI().checkTargetUIActive("Page_HorseLamp"); }
  // Returns the text in one lane of the marquee (a line of moving text), or "" if the lane is hidden.
  static std::string shown(const std::string& lane) {
    const auto* screen = MainManager::UI().GetTargetUI("Page_HorseLamp");
    const auto* row = screen ? screen->mUIShowObj->find("Tran_Line" + lane) : nullptr;
    // An empty result can also mean that the whole page is missing, so use open() to tell whether
    // the marquee has closed.
    return row && row->activeSelf() ? row->find("Tran_Mask" + lane + "/Txt_Content" + lane)->get<ui::Text>()->text() : "";
  }
};

TEST_F(Marquee, NoticesAndPlayersLinesRunInSeparateLanes) {
  say(RepeatedNotice, "the gates open at noon", 2);
  say(Player, "one");
  say(Player, "two");
  EXPECT_EQ(shown(""), "the gates open at noon");
  EXPECT_EQ(shown("_Player"), "one");

  // After 3.5 seconds both first texts have passed and "two" is running. 11 seconds later the
  // players' lane is empty as well, and just the pause of the notice keeps the page open.
  frames(35, 0.1);
  EXPECT_EQ(shown(""), "");
  EXPECT_EQ(shown("_Player"), "two");
  frames(110, 0.1);
  EXPECT_EQ(shown("_Player"), "");
  EXPECT_TRUE(open()) << "the notice waits for its second run";

  frames(200, 0.1);
  EXPECT_EQ(shown(""), "the gates open at noon");
  frames(100, 0.1);
  EXPECT_FALSE(open());
}

TEST_F(Marquee, ContinuesAfterASceneSwitchAndClosesAtTheEnd) {
  say(Notice, "first");
  say(Notice, "second");
  // Neither a line of an unknown type nor one with zero runs may appear or keep the page open at
  // the end.
  say(9, "of no kind");
  say(RepeatedNotice, "never", 0);
  MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_SwitchScene);
  frames(20, 0.1);
  EXPECT_FALSE(open());

  // Imitates the end of loading: opens the page again and sends the event that continues with the
  // waiting lines. "first" was cut off and doesn't return, but "second" was still waiting. After
  // the second switch nothing waits, so the page must close by itself.
  const auto sceneLoaded = [] {
    MainManager::UI().OpenSwitchSceneCloseUI("Page_HorseLamp", EUIOderType::TopUI);
    MessageDispatcher::SendMessage(DispatcherName::UI_PlayerHorseLamp_Event);
    frames(3);
  };
  sceneLoaded();
  EXPECT_EQ(shown(""), "second");
  MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_SwitchScene);
  frames(20, 0.1);
  sceneLoaded();
  frames(20, 0.1);
  EXPECT_FALSE(open());
}

TEST_F(Marquee, OnlyNoticesRunWhileAWindowIsOpen) {
  const auto cover = [] {
    MainManager::UI().OpenUI("Page_help", EUIOderType::SupUI);
    frames(3);
  };
  const auto uncover = [] {
    MainManager::UI().CloseUI("Page_help");
    frames(3);
  };
  cover();
  say(Player, "one");
  say(Player, "two");
  say(Notice, "the servers close in five minutes");
  EXPECT_EQ(shown("_Player"), "");
  EXPECT_EQ(shown(""), "the servers close in five minutes");
  uncover();
  EXPECT_EQ(shown("_Player"), "one");
  cover();
  EXPECT_EQ(shown("_Player"), "");
  uncover();
  EXPECT_EQ(shown("_Player"), "one") << "the line had just started, so it runs again";

  // After 2.5 seconds a line counts as shown, so an interruption moves on to "two" instead of
  // repeating "one". The same happens to "two", which leaves nothing to run.
  frames(25, 0.1);
  cover();
  uncover();
  EXPECT_EQ(shown("_Player"), "two");
  frames(25, 0.1);
  cover();
  uncover();
  frames(20, 0.1);
  EXPECT_FALSE(open()) << "there are no more lines";
}

TEST_F(Marquee, TextsAboutPlayersDontCoverAMenuOnTheMap) {
  const auto& menus = *MainManager::UI().OpenUI("Page_BuildInfoUI", EUIOderType::BuildUI);
  say(Player, "one");
  // Checks the visible area, because a lane that is covered or clipped can still be active, and
  // shown() would return its text.
  const auto isVisible = [] {
    return !ui::areaOf(*MainManager::UI().GetTargetUI("Page_HorseLamp")->mUIShowObj->find("Tran_Line_Player")).empty();
  };
  EXPECT_TRUE(isVisible());
  Node& menu = *menus.mUIShowObj->findDeep("Tran_FubenEnteranceRoot");
  menu.setActive(true);
  frames(3);
  EXPECT_FALSE(isVisible());
  menu.setActive(false);
  frames(3);
  EXPECT_TRUE(isVisible());

  menu.setActive(true);
  frames(600);  // longer than the text runs
  menu.setActive(false);
  bool returns = false;
  // The line must appear within 300 frames after the menu closes, so the time spent hidden doesn't
  // use up its run.
  for (int i = 0; i < 300 && !returns; ++i) frames(1), returns = isVisible();
  EXPECT_TRUE(returns);
}

TEST_F(Marquee, MovesAcrossAContestWhileNoWindowIsOpen) {
  const auto& contest = *MainManager::UI().OpenUI("Page_MetroPvpState", EUIOderType::StackUI);
  frames(3);
  say(Player, "one");
  EXPECT_EQ(shown("_Player"), "one");
  // The contest page itself doesn't stop players' lines, but this panel inside it does.
  contest.mUIShowObj->findDeep("Tran_CountyCityAgainst")->setActive(true);  // the ranking
  frames(3);
  EXPECT_EQ(shown("_Player"), "");
}

TEST_F(Marquee, WaitingLinesAreDroppedAtLogout) {
  say(Player, "one");
  say(Player, "two");
  forgetAccount();
  say(Player, "three");
  // The line on the screen may finish after the logout. The loop ends as soon as it has gone, and
  // the next text must be "three", not "two".
  for (int second = 0; second < 60 && shown("_Player") == "one"; ++second) engine().step(1);
  frames(2);
  EXPECT_EQ(shown("_Player"), "three");
}

}  // namespace
