/*
 * Checks which entry of a ChoiceList is chosen, reported and visible after choices and changes of
 * the data. The fixture opens a list of 30 things; fill notes in each row whether it is chosen,
 * and the chosen callback stores the id in reported. The tests then call choose() or update() and
 * compare the two.
 */
#include "ui/ChoiceList.h"

#include "app_fixture.h"

namespace {

struct SolChoice : UIBase {
  bool chosen = false;
};

class Page_Choices : public UIBase {
public:
  Tran Tran_list{this, "Tran_list"};
  RowTemplate<SolChoice> Sol_choice{this, "Sol_choice"};
};
const Screen<Page_Choices> choices;

struct Thing {
  int id = 0;
};

// A list of 30 entries. Three of them are visible.
class ChoiceListTest : public WithApp {
protected:
  // Must stay above list, whose initializer uses it: members are initialized in the order of their
  // declaration.
  Page_Choices& page = open();
  ChoiceList<SolChoice, Thing, &Thing::id> list{page, page.Tran_list, page.Sol_choice, {.cellsize = glm::vec2(100)}};
  int reported = -1;  // id of the chosen entry, as reported by the list; 0: none, -1: no report yet

  void SetUp() override {
    WithApp::SetUp();
    page.Tran_list->setRect({.sizeDelta = {100, 300}});
    // Both callbacks are set before open(), which already fills rows and reports entry 1.
    list.fill = [](SolChoice& row, const Thing&, bool isChosen) { row.chosen = isChosen; };
    list.chosen = [this](const Thing* thing) { reported = thing ? thing->id : 0; };
    list.open(things());
  }
  static Page_Choices& open() {
    MainManager::UI().templates = [](const auto&, Node&, auto answer) { answer(nullptr); };
    return static_cast<Page_Choices&>(*MainManager::UI().OpenUI<Page_Choices>(EUIOderType::SupUI));
  }
  static std::vector<Thing> things(std::initializer_list<int> without = {}) {
    std::vector<Thing> all;
    for (int id = 1; id <= 30; ++id)
      if (!std::ranges::count(without, id)) all.push_back({id});
    return all;
  }
  bool showsFrame(int id) {  // true if this entry is chosen and visible
    const auto* row = list.row(id);
    // Rows aligned with the 300 high view have their centers at -100, 0 and 100. The limit of 101
    // leaves a little room for rounding, but excludes a row that is cut off by more than that.
    return row && row->chosen && std::abs(page.Tran_list->toLocal(row->node().worldPosition()).y) < 101;
  }
};

TEST_F(ChoiceListTest, TheChosenEntryStaysVisibleWhileItExists) {
  EXPECT_TRUE(reported == 1 && showsFrame(1));
  list.choose(20);
  EXPECT_TRUE(reported == 20 && showsFrame(20));
  // Entry 20 moves from index 19 to 14 here, and to index 10 when the order is reversed below.
  list.update(things({2, 3, 4, 5, 6}));
  EXPECT_TRUE(reported == 20 && showsFrame(20));
  auto sorted = things();
  std::ranges::reverse(sorted);
  list.update(sorted);
  EXPECT_TRUE(reported == 20 && showsFrame(20));
  EXPECT_FALSE(list.row(1));
}

TEST_F(ChoiceListTest, IfTheChosenEntryIsRemovedTheFirstVisibleOneIsChosen) {
  list.choose(20);
  // Entry 1 goes as well, so 2 is now the first one. An empty list reports a null thing, which
  // gives 0; when entries return, 1 is chosen.
  list.update(things({1, 20}));
  EXPECT_TRUE(reported == 2 && showsFrame(2));
  list.update({});
  EXPECT_EQ(reported, 0);
  list.update(things());
  EXPECT_TRUE(reported == 1 && showsFrame(1));
}

TEST_F(ChoiceListTest, ARemovedChoiceIsntReplacedIfATapCouldSpendSomething) {
  list.replacesLost = false;
  list.choose(20);
  list.update(things({20}));
  EXPECT_EQ(reported, 0);
  EXPECT_FALSE(list.selected());
  ASSERT_TRUE(list.row(19));  // entry 19 still has a row, so the list hasn't jumped to its start
  EXPECT_FALSE(list.row(19)->chosen || list.row(21)->chosen);
}

}  // namespace
