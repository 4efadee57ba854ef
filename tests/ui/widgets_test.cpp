/*
 * Drives interface widgets as a player would, with simulated taps and passing frames, and checks
 * what they show and what they report back. The tests share one fixture, which supplies tap
 * helpers, a maker of plain fields and a log that callbacks write to. A typical test opens a
 * screen, lets some frames run, taps a node found by its path, then compares the log or the state
 * of the nodes. One test opens no screen and instead scans the layout files for panels that offer
 * no way out.
 */
#include <pugixml.hpp>
#include <set>

#include "data/UserDataManagerServer.h"
#include "engine/input.h"
#include "engine/ui/alpha_group.h"
#include "engine/ui/exit.h"
#include "engine/ui/layouts.h"
#include "project_files.h"
#include "resources/ObjectPoolManager.h"
#include "screen_fixture.h"
#include "tables_fixture.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/Com_UiTitle.h"
#include "ui/GameHelper.h"
#include "ui/Page_UpLvPrompt.h"
#include "ui/Page_help.h"
#include "ui/STClick.h"

namespace {

class Widgets : public WithScreen {
protected:
  // Log of callback results in call order. Comparing the whole vector catches missing, repeated
  // and misordered calls; tests with several steps empty it through std::exchange while comparing,
  // so that one step's entries don't leak into the next.
  std::vector<std::string> said;

  void tap(Node& node) {
    input().tap(node);
    // Frames must run before the caller checks anything, so that the tap's effects have time to
    // show.
    frames(4);
  }
  // Both lookups are dereferenced unchecked, so the screen must already be open and the path must
  // exist in it.
  void tap(std::string_view screen, std::string_view path) { tap(*manager.GetTargetUI(screen)->mUIShowObj->find(path)); }
  Node& makeField(glm::vec2 at) {
    Node& field = place.addChild("field");
    field.setRect({.anchoredPosition = at, .sizeDelta = {100, 40}});
    field.add<ui::Image>();
    return field;
  }
};

TEST_F(Widgets, TheArrowInATitleBarClosesAnOpenPanelThenCallsTheScreensHandlerOrClosesTheScreen) {
  auto& title = page.ShowTitle(place, "兵营", [&] { said.push_back("back"); });
  EXPECT_FALSE(title.Btn_Help.node().activeSelf());
  Node& panel = makeField({0, -200});
  // Registers how the panel closes. The first tap on the arrow uses up this exit and leaves the
  // log empty; only the second tap reaches the screen's handler.
  ui::Exit::of(panel, [&] { panel.setActive(false); });
  tap(*title.mUIShowObj->findDeep("Img_BackBtn"));
  EXPECT_FALSE(panel.activeSelf());
  EXPECT_TRUE(said.empty());
  tap(*title.mUIShowObj->findDeep("Img_BackBtn"));
  EXPECT_EQ(std::exchange(said, {}), std::vector<std::string>{"back"});
  // Showing a title again in the same place must reuse the existing bar and change its text, not
  // stack a second one.
  EXPECT_EQ(&page.ShowTitle(place, "城墙"), &title);
  EXPECT_EQ(UIBase::GetTitleName(place), "城墙");

  // With an empty handler the arrow falls back to closing the screen itself.
  title.SetData("兵营", {}, {}, {});
  tap(*title.mUIShowObj->findDeep("Img_BackBtn"));
  EXPECT_FALSE(manager.GetTargetUI("Page_Test", false));
}

// Each panel needs an exit, such as a close button, because the back key uses it to close the panel. Exceptions: whole screens,
// panels that the player must answer, and the shade over a gift's card.
TEST_F(Widgets, EveryPanelHasAnExit) {
  // Keys are the layout's file name, a slash and the panel's name attribute. A panel without that
  // attribute yields an empty name, hence the key that ends in a slash.
  const std::set<std::string> mustBeAnswered{"CheckServerConfig/Tran_PopUp", "Page_LoginNew/Tran_Protocol",
                                             "guide_page/Tran_Newbie", "Com_GiftMouthItem/"};
  struct Panels : pugi::xml_tree_walker {
    std::vector<pugi::xml_node> shades;
    bool for_each(pugi::xml_node& node) override {
      const std::string classes = node.attribute("class").value();
      // A missing hit attribute reads as an empty string, so a cover counts as a shade unless it
      // says "no" outright.
      if (classes.starts_with("cover") && std::string_view(node.attribute("hit").value()) != "no") shades.push_back(node);
      return true;
    }
  };
  const auto closes = [](const pugi::xml_node& node) {
    return node.attribute("exit") || std::string_view(node.attribute("class").value()).starts_with("close");
  };
  for (const auto& file : projectFiles("content/layouts", {".xml"})) {
    pugi::xml_document layout;
    if (!layout.load_file(file.c_str())) continue;
    const auto name = file.stem().string();
    Panels panels;
    layout.traverse(panels);
    for (const auto& shade : panels.shades) {
      const auto panel = shade.parent();
      if (name.starts_with("Page_") && panel == layout.document_element()) continue;
      if (mustBeAnswered.contains(name + "/" + panel.attribute("name").value())) continue;
      // The exit may sit on the shade itself or on any descendant of the panel around it.
      EXPECT_TRUE(closes(shade) || panel.find_node(closes)) << name << "/" << panel.attribute("name").value();
    }
  }
}

TEST_F(Widgets, TheKeypadOpensWhereThereIsRoomAndReportsEachKey) {
  const auto tell = [&](const std::string& number) { said.push_back(number); };
  for (const bool high : {true, false}) {
    Node& field = makeField({0, high ? 300 : -300});
    manager.ShowNumKeyBoard(field, 1, 50, tell, tell);
    frames(4);
    Node& keys = *manager.GetTargetUI("Page_numerKeyBoard")->mUIShowObj->findDeep("Img_keyBoardBg");
    // The keypad goes below a field at y = 300 and above one at y = -300, since y grows upwards.
    EXPECT_EQ(keys.worldPosition().y < field.worldPosition().y, high);
    input().textComposed("liu");  // unfinished letters mustn't appear in the next text field
    for (const char* key : {"Btn_0", "Btn_cancel", "Btn_7", "Btn_ok"})
      tap("Page_numerKeyBoard", "RImg_bg/Img_keyBoardBg/" + std::string(key));
    // The range is 1 to 50, so 0 is reported as 1. The 7 after the cancel key gives 7, not 17: the
    // minimum isn't kept as a typed digit. The last key reports the 7 again.
    EXPECT_EQ(std::exchange(said, {}), (std::vector<std::string>{"1", "1", "7", "7"}));
    frames(4);
    EXPECT_EQ(input().composing(), "");
  }
}

TEST_F(Widgets, MissingGoldIsPaidInIngots) {
  giveTable("GlobalConfig", R"(["249"] = {GlobalId = 249, Value = "10"})");
  struct Case {
    std::int64_t gold, ingots, price;
    const char *inGold, *inIngots;  // "": the window doesn't show this price
    bool paid;
  };
  // Ten gold cost one ingot here, and the missing part is rounded up: a price of 305 with 100 gold
  // leaves 205, so 21 ingots. With only 20 ingots the window shows the same prices but the
  // callback must not run.
  for (const Case& each : {Case{500, 0, 300, "300", "", true}, Case{100, 50, 305, "100", "21", true},
                           Case{0, 50, 300, "", "30", true}, Case{100, 20, 305, "100", "21", false}}) {
    UserDataManagerServer::SetUserInfoBase({.Gem = each.ingots, .Gold = each.gold});
    bool paid = false;
    auto& window = GameHelper::ShowComPurchaseWindow().LoadIngotInfo(each.price).SetSureBtnClickCallback([&] { paid = true; });
    frames(20);  // costly controls take no tap in the first 0.5 seconds
    const auto priceIn = [&](const char* path) {
      const Node& cost = *window.mUIShowObj->find(path);
      return cost.active() ? cost.get<ui::Text>()->text() : "";
    };
    EXPECT_EQ(priceIn("Ingot/Tran_BoundIngot/Txt_Ingot_Cost_Bound"), each.inGold);
    EXPECT_EQ(priceIn("Ingot/Tran_Ingot/Txt_Ingot_Cost"), each.inIngots);
    tap(*window.mUIShowObj->find("Btn_Sure"));
    EXPECT_EQ(paid, each.paid);
  }
}

TEST_F(Widgets, AWarningReportsWhetherToShowItAgain) {
  for (const bool ticked : {false, true}) {
    manager.OpenUI<Page_UpLvPrompt>(EUIOderType::TopUI);
    manager.refreshUI<Page_UpLvPrompt>(
        PopUpLvData{.ChooseButtonClick = [&](int again) { said.push_back(std::to_string(again)); }});
    frames(3);
    if (ticked) tap("Page_UpLvPrompt", "Tran_Choose/Tog_sc");
    tap("Page_UpLvPrompt", "Tran_Choose/Btn_OK");
    // Ticking the box yields 0, meaning don't show it again; leaving it alone yields 1.
    EXPECT_EQ(std::exchange(said, {}), std::vector<std::string>{ticked ? "0" : "1"});
    frames(5);
  }
}

TEST_F(Widgets, HelpEntriesAreNumbered) {
  const auto headings = [&](const std::string& key) {
    Page_help::Open(key);
    frames(3);
    const auto& list = *manager.GetTargetUI("Page_help")->mUIShowObj->findDeep("Content");
    std::vector<std::string> texts;
    for (const auto& row : list.children()) texts.push_back(row->child("Txt_helpTitle")->get<ui::Text>()->text());
    return texts;
  };
  EXPECT_EQ(headings("901017"), (std::vector<std::string>{"1.所属国家", "2.随机国家"}));
  // A lone entry carries no number. The list must also drop the two rows of the previous opening.
  EXPECT_EQ(headings("90101702"), std::vector<std::string>{"随机国家"});
  EXPECT_EQ(headings("7"), std::vector<std::string>{});
}

TEST_F(Widgets, ATapOnAGuidesImageReachesTheControlBelow) {
  page.setOnClick([&] { said.push_back("button"); }, makeField({0, 0}));
  // Added later at the same position, this field covers the button, so the tap lands on it first.
  makeField({0, 0}).add<STClick>();
  tap(*place.children().back());
  EXPECT_EQ(said, std::vector<std::string>{"button"});
}

TEST_F(Widgets, TapsReuseThreeEffects) {
  ui::layouts().build("effect/eff_ui_dianji", scene)->name = "eff_ui_dianji";
  MainManager::Pool().AddObjectPoolRes(scene.child("eff_ui_dianji"));
  Node& effects = *manager.root().child("ClickEffect");
  for (const float x : {100.0f, 200.0f, 300.0f, 400.0f}) {
    input().tap(glm::vec2(x, 60));
    frames(4);
  }
  ASSERT_EQ(effects.children().size(), 3u);
  // The fourth tap has moved the first effect instead of adding another. Positions count from the
  // middle of the screen, so the tap at (400, 60) becomes (-240, -300).
  EXPECT_EQ(glm::vec2(effects.children()[0]->worldPosition()), glm::vec2(400 - 640, 60 - 360));
  const auto ring = [&] { return effects.children()[0]->children()[0]->get<ui::AlphaGroup>()->alpha(); };
  EXPECT_GT(ring(), 0.5f);
  frames(10);
  EXPECT_EQ(ring(), 0);
  engine().timeScale = 0;
  input().tap(glm::vec2(500, 60));
  frames(4);
  EXPECT_EQ(ring(), 0);
}

}  // namespace
