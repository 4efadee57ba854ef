/*
 * Tests how UIManager opens, covers, closes and reopens screens and prompts. The pages defined
 * here write their loading, refreshes and release into a shared log, which the tests compare as a
 * list of words. Templates are normally answered at once with null; a test can delay them to act
 * while a page is loading, or restore the shipped ones when it needs real controls. Closing takes
 * effect over several frames, so most tests run some before they check what has been released.
 */
#include "app/AppMain.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app_fixture.h"
#include "data/UserDataManagerServer.h"
#include "engine/input.h"
#include "resources/AssetBundleManager.h"
#include "tables_fixture.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameGotoManager.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_popUp.h"
#include "ui/UIManager.h"

namespace {

// Global, because the manager creates the pages itself and a test can't hand them a log of its
// own.
std::vector<std::string> said;
// Returns the log and empties it, so each check sees only what happened since the previous one.
std::vector<std::string> heard() { return std::exchange(said, {}); }
using Words = std::vector<std::string>;

// Logs under mPfbName, so the derived Page_Second appears with its own name. It registers two
// click handlers for one button; the second must have no effect.
class Page_First : public UIRefreshed<std::string> {
public:
  Button Btn_ok{this, "Tran_row/Btn_ok"};
  Text Txt_name{this, "Tran_row/Txt_name"};

protected:
  void OnLoadedUIObj() override {
    said.push_back(mPfbName + " loaded");
    setOnClick([] { said.push_back("tapped"); }, Btn_ok);
    setOnClick([] { said.push_back("never"); }, Btn_ok);
  }
  void refresh(const std::string& text) override { said.push_back(mPfbName + " " + text); }
  void OnRelease() override { said.push_back(mPfbName + " released"); }
};
class Page_Second : public Page_First {};
// Throws while loading, after noting the attempt, so a test can count on the error and see that
// each opening tries again.
class Page_Failing : public UIBase {
  void OnLoadedUIObj() override {
    said.push_back("try");
    throw std::runtime_error("no data");
  }
};
const Screen<Page_First> first;
const Screen<Page_Second> second;
const Screen<Page_Failing> failing;

class UIManager_ : public WithApp {
protected:
  UIManager& manager = MainManager::UI();
  std::map<std::string, std::function<void()>> arrivals;  // callbacks of templates that are still loading

  // Initialised before the constructor's body replaces manager.templates, so it keeps the real
  // source for tests that need real layouts.
  const UIManager::TemplateSource shipped = manager.templates;

  // Pages open within the call of OpenUI, because the answer comes immediately. The last line
  // drops what earlier tests have left in the log.
  UIManager_() {
    manager.templates = [](const std::string&, Node&, std::function<void(Node*)> answer) { answer(nullptr); };
    heard();
  }
  void delayTemplates() {
    manager.templates = [this](const std::string& name, Node&, std::function<void(Node*)> answer) {
      // Keeps one answer per name; another request for the same template replaces it.
      arrivals[name] = [answer] { answer(nullptr); };
    };
  }
};

// Each full screen lies 100 above the one before it. The covered screen is released, not just
// hidden. When it returns, it is loaded anew and receives its last refresh again, so it shows the
// same content without the caller's help.
TEST_F(UIManager_, ClosingAFullScreenShowsThePreviousOne) {
  manager.OpenUI<Page_First>(EUIOderType::StackUI);
  EXPECT_EQ(manager.GetTargetUI<Page_First>()->mUIOder, 2100);
  manager.refreshUI<Page_First>(std::string("what it shows"));
  manager.OpenUI<Page_Second>(EUIOderType::StackUI, [] { said.push_back("shown"); });
  EXPECT_EQ(manager.GetTargetUI<Page_Second>()->mUIOder, 2200);
  EXPECT_FALSE(manager.GetTargetUI<Page_First>());
  frames(10);
  EXPECT_EQ(heard(),
            (Words{"Page_First loaded", "Page_First what it shows", "Page_Second loaded", "shown", "Page_First released"}));

  manager.CloseUI<Page_Second>();
  EXPECT_TRUE(manager.checkTargetUIActive("Page_First"));
  frames(10);
  EXPECT_EQ(heard(), (Words{"Page_First loaded", "Page_First what it shows", "Page_Second released"}));
}

TEST_F(UIManager_, OnlyTheLastRequestedFullScreenIsShown) {
  delayTemplates();
  manager.OpenUI<Page_First>(EUIOderType::StackUI);
  manager.OpenUI<Page_Second>(EUIOderType::StackUI);
  manager.refreshUI<Page_Second>(std::string("lost"));
  manager.refreshUI<Page_Second>(std::string("a"));
  manager.refreshUI<Page_Second>(std::string("b"), false);
  manager.refreshUI<Page_Second>(3);
  // The answer for a screen that has been overtaken still arrives, and its page is loaded, but it
  // must not become visible.
  arrivals["Page_First"]();
  EXPECT_FALSE(manager.checkTargetUIActive("Page_First"));
  arrivals["Page_Second"]();
  EXPECT_TRUE(manager.checkTargetUIActive("Page_Second"));
  // Page_Second has received only the last refresh, refreshUI(3). It ignores the number 3, because it expects a text.
  EXPECT_EQ(heard(), (Words{"Page_First loaded", "Page_Second loaded"}));
  manager.refreshUI<Page_Second>(std::string("now"));
  EXPECT_EQ(heard(), (Words{"Page_Second now"}));
}

// The late answer must respect the last wish. After OpenUI and CloseUI nothing may appear; after a
// further OpenUI the page must.
TEST_F(UIManager_, AScreenClosedWhileLoadingOpensOnlyIfRequestedAgain) {
  delayTemplates();
  for (const bool wantedAgain : {false, true}) {
    manager.OpenUI<Page_First>(EUIOderType::SupUI);
    manager.CloseUI<Page_First>();
    if (wantedAgain) manager.OpenUI<Page_First>(EUIOderType::SupUI);
    arrivals["Page_First"]();
    frames(10);
    EXPECT_EQ(manager.checkTargetUIActive("Page_First"), wantedAgain);
  }
}

TEST_F(UIManager_, AScreenThatFailsToLoadCanBeOpenedAgain) {
  manager.OpenUI<Page_First>(EUIOderType::StackUI);
  heard();
  for (int i = 0; i < 2; ++i) {
    manager.OpenUI<Page_Failing>(EUIOderType::StackUI);
    // The failed page must leave no entry behind, or the second attempt would find it and not load
    // again. The previous full screen has to return.
    EXPECT_FALSE(manager.GetTargetUI("Page_Failing", false));
    EXPECT_TRUE(manager.checkTargetUIActive("Page_First"));
    EXPECT_EQ(heard().front(), "try");
    frames(10);
  }
}

// The way a page is opened decides what closes it. Destroy_Close closes the plain page only, and
// Destroy_SwitchScene also the one meant to end with the scene. Page_popUp survives both.
TEST_F(UIManager_, ClosesAllScreensUpToALayer) {
  manager.OpenUI<Page_First>(EUIOderType::StackUI);
  manager.OpenSwitchSceneCloseUI("Page_Second", EUIOderType::SupUI);
  manager.OpenDontDestroyUI("Page_popUp", EUIOderType::TopUI);
  manager.closeAllUIInRoot(EUIDestroyType::Destroy_Close);
  EXPECT_EQ(manager.GetOpenlist(), (Words{"Page_Second", "Page_popUp"}));
  manager.closeAllUIInRoot(EUIDestroyType::Destroy_SwitchScene);
  EXPECT_EQ(manager.GetOpenlist(), (Words{"Page_popUp"}));
}

TEST_F(UIManager_, TheBackKeyClosesTheTopScreenExceptMandatoryPrompts) {
  manager.templates = shipped;
  // Marks the tutorial as finished, because the tutorial blocks the back key.
  UserDataManagerServer::SetUserInfoMisc({.DictFlagClient = {{1, -1}}});
  manager.OpenUI<Page_First>(EUIOderType::StackUI);
  manager.OpenUI<Page_Second>(EUIOderType::SupUI);
  frames(2);
  manager.OnDeviceBackClick();
  EXPECT_EQ(manager.GetOpenlist(), (Words{"Page_First"}));

  const auto& purchase = GameHelper::ShowComPurchaseWindow();
  manager.OnDeviceBackClick();
  EXPECT_FALSE(purchase.node().active());  // the window is hidden immediately, so a second tap can't hit it
  // The window is destroyed during these frames, so the reference purchase must not be used below.
  frames(10);
  EXPECT_EQ(manager.GetOpenlist(), (Words{"Page_First"}));
  EXPECT_FALSE(manager.PanelWindow().getBelow<Com_PurchaseWindow>());

  manager.ShowPopUp({.Text = "restart", .OKButtonClick = [] { said.push_back("restarts"); }, .mCanBack = false});
  frames(2);
  // A prompt that can't be dismissed has no cross either. The back key leaves it unanswered and
  // opens the quit prompt above it.
  EXPECT_FALSE(manager.GetTargetUI<Page_popUp>()->mUIShowObj->find("Btn_close")->active());
  for (int times = 0; times < 3; ++times) {  // opens the quit prompt, closes it, opens it again
    manager.OnDeviceBackClick();
    frames(5);
  }
  auto* prompt = manager.GetTargetUI<Page_popUp>();
  EXPECT_EQ(prompt->request().Text, "tips_BackUp_02");
  // Closes the quit prompt opened by the third press; the mandatory prompt must then return.
  manager.OnDeviceBackClick();
  frames(10);
  EXPECT_EQ(manager.GetTargetUI<Page_popUp>()->request().Text, "restart");
}

// During the start no screens are loaded yet, so the back key quits without asking the player.
TEST_F(UIManager_, TheBackKeyQuitsDuringTheStart) {
  AppMain::Instance().starting = true;
  manager.OnDeviceBackClick();
  EXPECT_FALSE(engine().running);
  EXPECT_TRUE(manager.GetOpenlist().empty());
}

TEST_F(UIManager_, TheCrossOfAPromptCancels) {
  manager.templates = shipped;
  heard();
  // TypeOK is included because its cross must also run the callback for Cancel.
  for (const auto type : {ePopUpType::TypeCancelOK, ePopUpType::TypeOK}) {
    manager.ShowPopUp("question", type, [] { said.push_back("yes"); }, [] { said.push_back("no"); });
    frames(20);  // costly controls take no tap in the first 0.5 seconds
    input().tap(*manager.GetTargetUI<Page_popUp>()->mUIShowObj->find("Btn_close"));
    frames(10);
    EXPECT_EQ(heard(), Words{"no"});
    EXPECT_FALSE(manager.GetTargetUI<Page_popUp>());
  }
}

// A new prompt replaces an open one. The old prompt opens again later if the player must answer it, or if it has a callback for
// Cancel. A withdrawn prompt stays closed.
TEST_F(UIManager_, ACoveredPromptOpensAgainUnlessWithdrawn) {
  manager.templates = shipped;
  UserDataManagerServer::SetUserInfoMisc({.DictFlagClient = {{1, -1}}});  // marks the tutorial as finished
  const auto text = [&] { return manager.GetTargetUI<Page_popUp>() ? manager.GetTargetUI<Page_popUp>()->request().Text : ""; };
  heard();
  manager.ShowPopUp("leave?", ePopUpType::TypeOKCancel, {}, [] { said.push_back("stays"); });
  frames(2);
  manager.ShowPopUp({.Text = "lost", .mCanBack = false}, EUIOderType::NetUI);
  frames(2);
  // The page must move up to the layer of the new prompt, or a screen of a higher layer could
  // cover it.
  EXPECT_GE(manager.GetTargetUI<Page_popUp>()->mUIOder, int(EUIOderType::NetUI));
  // Now three prompts are stacked: "leave?", "lost" and the quit prompt. Closing the quit prompt
  // must skip the withdrawn "lost" and show "leave?". Closing that one calls its Cancel callback,
  // which logs "stays".
  manager.DoQuitGameCheck();
  frames(2);
  manager.WithdrawPopUp("lost");  // withdrawn while another prompt covers it
  manager.OnDeviceBackClick();
  frames(10);
  EXPECT_EQ(text(), "leave?");
  manager.OnDeviceBackClick();
  frames(10);
  EXPECT_EQ(text(), "");
  EXPECT_EQ(heard(), Words{"stays"});
}

// The prompts of the old scene close, because their callbacks may use its screens.
TEST_F(UIManager_, OnlyLastingPromptsStayWhenTheSceneChanges) {
  manager.templates = shipped;
  // Runs 20 frames first, which lets closed prompts return and makes the new buttons ready for a
  // tap.
  const auto text = [&] {
    frames(20);
    return manager.GetTargetUI<Page_popUp>() ? manager.GetTargetUI<Page_popUp>()->request().Text : "";
  };
  manager.ShowPopUp({.Text = "attack?", .mCanBack = false});
  const auto showLasting = [this] { manager.ShowPopUp({.Text = "paid"}, EUIOderType::NetUI, EUIDestroyType::Destroy_Dont); };
  showLasting();
  manager.ShowPopUp({.Text = "leave?", .mCanBack = false});
  for (int changes = 0; changes < 2; ++changes) {
    // "attack?" and "leave?" belong to the scene and disappear although they are mandatory. "paid"
    // stays because of Destroy_Dont. The second round shows that it survives repeated changes,
    // also after it was covered by "later".
    manager.closeAllUIInRoot(EUIDestroyType::Destroy_SwitchScene);
    EXPECT_EQ(text(), "paid");
    manager.ShowPopUp("later");
    EXPECT_EQ(text(), "later");
    input().tap(*manager.GetTargetUI<Page_popUp>()->mUIShowObj->findDeep("Btn_OK_3"));
    EXPECT_EQ(text(), "paid");
  }
  input().tap(*manager.GetTargetUI<Page_popUp>()->mUIShowObj->findDeep("Btn_OK_3"));
  EXPECT_EQ(text(), "");

  showLasting();
  manager.ShowPopUp("later");
  // Withdrawn while it is covered, so even a lasting prompt must not return after the change of
  // scene.
  manager.WithdrawPopUp("paid");
  manager.closeAllUIInRoot(EUIDestroyType::Destroy_SwitchScene);
  EXPECT_EQ(text(), "");
}

// Two prompts can open in one frame, and a prompt can be withdrawn before its page has loaded.
TEST_F(UIManager_, NoPromptIsLostWhileThePageLoads) {
  delayTemplates();
  const auto arrive = [this] {
    // The answer is taken out before it is called, so it can't run twice. Without a pending
    // request the entry is empty, and only the frames pass.
    if (const auto arrived = std::exchange(arrivals["Page_popUp"], {})) arrived();
    frames(10);
  };
  const auto text = [&] { return manager.GetTargetUI<Page_popUp>() ? manager.GetTargetUI<Page_popUp>()->request().Text : ""; };
  manager.ShowPopUp({.Text = "paid", .mCanBack = false});
  // Both prompts wait for the same page. The later one is shown first, and the mandatory one must
  // follow once it is withdrawn.
  manager.ShowPopUp("later");
  arrive();
  EXPECT_EQ(text(), "later");
  manager.WithdrawPopUp("later");
  arrive();
  EXPECT_EQ(text(), "paid");
  manager.HidePopUp();

  manager.ShowPopUp({.Text = "lost", .mCanBack = false});
  manager.WithdrawPopUp("lost");
  arrive();
  EXPECT_EQ(text(), "");
  manager.ShowPopUp({.Text = "hidden", .mCanBack = false});
  // Hiding also has to forget a prompt whose page is still loading. Otherwise "hidden" would open
  // after "next" has been withdrawn.
  manager.HidePopUp();
  manager.ShowPopUp("next");
  arrive();
  manager.WithdrawPopUp("next");
  arrive();
  EXPECT_EQ(text(), "");
}

// A prompt can change the caption of its OK button. The next prompt must have the usual caption again.
TEST_F(UIManager_, ACaptionAppliesToOnePromptOnly) {
  manager.templates = shipped;
  const auto prompt = [&] { return manager.GetTargetUI<Page_popUp>(); };
  const auto caption = [&] { return prompt()->mUIShowObj->findDeep("Txt_104")->get<ui::Text>()->text(); };
  manager.ShowPopUp({.Text = "below", .mCanBack = false});
  frames(2);
  // The usual caption is read from the page, so the test doesn't depend on its wording.
  const auto usual = caption();
  manager.ShowPopUp({.Text = "above", .GoButtonClick = [] { said.push_back("goes"); }, .ButtonOk = "Join"});
  frames(2);
  EXPECT_EQ(caption(), "Join");
  heard();
  input().tap(*prompt()->mUIShowObj->findDeep("Btn_Goenter"));
  frames(10);
  EXPECT_EQ(heard(), Words{"goes"});
  // The page now shows "below" again, and the caption "Join" must not have stayed on its button.
  EXPECT_EQ(prompt()->request().Text, "below");
  EXPECT_EQ(caption(), usual);

  // The second round has no title, so the title bar shown for "Sale" must be hidden again.
  for (const std::string title : {"Sale", ""}) {
    manager.ShowPopUpShop({.Text = "price", .TextTitle = title});
    frames(2);
    EXPECT_EQ(manager.GetTargetUI("Page_popUpShop")->mUIShowObj->find("Img_title")->active(), !title.empty());
  }
}

TEST_F(UIManager_, OnlyTheFirstClickHandlerOfAControlIsCalled) {
  manager.OpenUI<Page_First>(EUIOderType::StackUI);
  auto& page = *manager.GetTargetUI<Page_First>();
  heard();
  input().tap(page.Btn_ok.node());
  frames(5);
  EXPECT_EQ(heard(), (Words{"tapped"}));
  // After the first handler is removed, the second one doesn't take its place, because it was
  // never registered. So the tap logs nothing.
  page.ReleaseClick(page.Btn_ok.node());
  input().tap(page.Btn_ok.node());
  frames(5);
  EXPECT_EQ(heard(), Words{});
}

TEST_F(UIManager_, NavigationLinksThatOpenNothingAreLogged) {
  std::string log;
  logs::listen([&](const logs::Entry& entry) { log += entry.text + '\n'; });
  for (const std::string link : {"Function_nowhere", "Function_event_nobody", "Function_friend_nobody", "Function_map_nowhere"}) {
    MainManager::Goto().OnGoTo(link);
    EXPECT_NE(log.find(link + " opens nothing"), log.npos) << log;
  }
  // The listener writes to the local string log, so it must be removed before the test ends.
  logs::listen({});
}

// Opens and closes every screen of the game many times.
TEST_F(UIManager_, ClosedScreensDontLeakObjectsOrListeners) {
  manager.templates = shipped;
  giveBelongings();
  // Sums up in one text what a screen could leave behind: nodes with their components, timers,
  // message subscriptions and holders of its bundle. As a text, a failed comparison shows directly
  // which number has grown.
  const auto left = [](const std::string& name) {
    std::size_t objects = 0;
    for (const auto& scene : engine().scenes()) scene->visit([&](const Node& node) { objects += 1 + node.components().size(); });
    return fmt::format("{} objects, {} timers, {} subscriptions, {} holders of its bundle", objects, engine().scheduler.waiting(),
                       MessageDispatcher::ListenerCount(), MainManager::ABSystem().GetBundleInfo(name).use_count());
  };
  const auto openAndClose = [&](const std::string& name) {
    manager.OpenUI(name, EUIOderType::SupUI);
    frames(2);
    // A screen that failed to load is not there to be closed.
    if (manager.GetTargetUI(name, false)) manager.CloseUI(name);
    frames(5);
  };
  for (const auto& name : screens::names()) {
    for (int i = 0; i < 2; ++i) openAndClose(name);  // the first openings create templates and managers that stay in memory
    const auto before = left(name);
    // The numbers must match exactly, so one object left behind per opening would show up as a
    // difference of 100.
    for (int i = 0; i < 100; ++i) openAndClose(name);
    EXPECT_EQ(left(name), before) << name;
  }
}

}  // namespace
