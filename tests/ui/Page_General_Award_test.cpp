#include "ui/Page_General_Award.h"

#include "data/UserDataManager.h"
#include "engine/input.h"
#include "screen_fixture.h"
#include "tables_fixture.h"

namespace {

class Awards : public WithScreen {
protected:
  int closed = 0;

  Awards() {
    giveBelongings();
    manager.OpenUI<Page_General_Award>(EUIOderType::SupUI);
  }
  void give(AwardType type, int count, int each = 1) {
    GeneralAwardData entry{.AwardType = type, .CloseUi = [this] { ++closed; }};
    entry.Cls_award_List.resize(std::size_t(count), {EAwardType::道具, 1001, each});
    manager.refreshUI<Page_General_Award>(entry, false);
    frames(3);
  }
  std::string cells() {  // "3 of 7": three awards are visible, and the first one's count is 7
    auto* award = manager.GetTargetUI("Page_General_Award");
    if (!award) return "closed";
    int shown = 0;
    std::string count;
    for (const auto& cell : award->mUIShowObj->findDeep("Tran_Item_List")->children()) {
      if (!cell->active()) continue;
      if (++shown == 1) count = cell->findDeep("Txt_Info")->get<ui::Text>()->text();
    }
    return std::to_string(shown) + " of " + count;
  }
  std::string tapped() {
    frames(12);  // a quicker tap is ignored
    input().tap(glm::vec2(3, 3));
    frames(8);
    return cells();
  }
};

TEST_F(Awards, ShowsTenAwardsPerPageThenTheNextEntry) {
  give(AwardType::GetAward, 25, 5);
  give(AwardType::Produce, 3, 7);
  EXPECT_EQ(cells(), "10 of 5");
  EXPECT_EQ(tapped(), "10 of 5");
  EXPECT_EQ(tapped(), "5 of 5");
  EXPECT_EQ(tapped(), "3 of 7");
  give(AwardType::GetAward, 2, 9);  // these awards are shown after the current ones
  give(AwardType::GetAward, 0);     // ignored, because the number of awards is 0
  EXPECT_EQ(cells(), "3 of 7");
  EXPECT_EQ(tapped(), "2 of 9");
  EXPECT_EQ(closed, 0);
  EXPECT_EQ(tapped(), "closed");
  EXPECT_EQ(closed, 3);
}

TEST_F(Awards, AwardsOfANewLevelWaitUntilTheLevelWasShown) {
  give(AwardType::LevelUp, 0);
  give(AwardType::GetAward, 2);
  EXPECT_EQ(cells(), "0 of ");
  EXPECT_EQ(UserDataManager::Instance().UpAwardData.Cls_award_List.size(), 2u);
  give(AwardType::GetAward, 1);
  EXPECT_EQ(cells(), "1 of 1");

  give(AwardType::LevelUp, 0);  // the player reaches another level before he has closed the level-up screen
  give(AwardType::GetAward, 3, 4);
  EXPECT_EQ(tapped(), "1 of 1");  // the tap has closed the level-up screen; the same award is still shown
  EXPECT_EQ(tapped(), "3 of 4");
  EXPECT_EQ(tapped(), "2 of 1");
}

}  // namespace
