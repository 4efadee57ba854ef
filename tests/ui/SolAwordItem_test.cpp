/*
 * Creates reward cells from award strings such as "21_1001_5", taps their icons and checks that
 * each tap opens a tip. Templates are answered with null at once, so the page can be used as soon
 * as OpenUI returns. Strings that describe no valid award must give null instead of a cell.
 */
#include "ui/SolAwordItem.h"

#include "app_fixture.h"
#include "engine/input.h"
#include "tables_fixture.h"
#include "ui/UIManager.h"

namespace {

class Page_Awards : public UIBase {};
const Screen<Page_Awards> awards;

using SolAwordItem_ = WithApp;

TEST_F(SolAwordItem_, ShowsAnyAwardAndItsTip) {
  giveBelongings();
  giveTable("ConfigWarriorStar", R"(["305"] = {Id = 305, StarLv = 1, StarLvMax = 5})");
  auto& manager = MainManager::UI();
  manager.templates = [](const auto&, Node&, auto answer) { answer(nullptr); };
  const auto openWindows = [&] { return manager.PanelWindow().children().size(); };
  // Counted before a page opens, so the comparison after CloseUI fails if a tip outlives the page
  // on which it was opened.
  const auto before = openWindows();
  for (const auto& [award, icon] :
       {std::pair("21_1001_5", "Btn_Icon"), {"23_2001_1_7", "Btn_Icon"}, {"24_305_30", "Img_Icon"}, {"2_0_100", "Btn_Icon"}}) {
    SCOPED_TRACE(award);
    auto& page = *manager.OpenUI<Page_Awards>(EUIOderType::SupUI);
    auto* cell = CommonAward::OnCreatRewardComUI(award, page, *page.mUIShowObj);
    ASSERT_TRUE(cell);
    frames(15);  // new controls take no taps for a moment where the player has just tapped
    input().tap(*cell->node().findDeep(icon));
    frames(5);
    EXPECT_GT(openWindows(), before);
    manager.CloseUI(page);
    frames(10);
    EXPECT_EQ(openWindows(), before);
  }
  auto& page = *manager.OpenUI<Page_Awards>(EUIOderType::SupUI);
  for (const auto* wrong : {"21_501", "21_9999_5", "", "22_9_1"})
    EXPECT_FALSE(CommonAward::OnCreatRewardComUI(wrong, page, *page.mUIShowObj)) << wrong;
}

}  // namespace
