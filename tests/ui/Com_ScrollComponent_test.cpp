/*
 * Tests a list that shows many entries with a few row objects: which rows are filled, where they
 * are, and how the list reacts to scrolling, dragging and taps. list() makes a list of a given
 * size on the page, show() gives it a number of entries, and the fill callback writes each index
 * into its row. visible() then checks text and position of the rows against their index and
 * returns the entries in view.
 */
#include "ui/Com_ScrollComponent.h"

#include "app_fixture.h"
#include "engine/display.h"
#include "engine/input.h"
#include "ui/ScrollList.h"

namespace {

class SolEntry : public UIBase {
public:
  Image Img_bg{this, "Img_bg"};
  Text Txt_name{this, "Txt_name"};
  // Belongs to the row object, not to an entry: a reused row keeps its count.
  int taps = 0;

private:
  void OnLoadedUIObj() override {
    setOnClick([this] { ++taps; }, Img_bg);
  }
};

class Page_Entries : public UIBase {
public:
  Tran Tran_list{this, "Tran_list"};
  RowTemplate<SolEntry> Sol_entry{this, "Sol_entry"};
};
const Screen<Page_Entries> entries;

class Com_ScrollComponent_ : public WithApp {
protected:
  using ScrollType = Com_ScrollComponent::ScrollType;
  using Setup = Com_ScrollComponent::Setup;

  Page_Entries& page = open();
  int filled = 0;

  static Page_Entries& open() {
    MainManager::UI().templates = [](const auto&, Node&, auto answer) { answer(nullptr); };
    return static_cast<Page_Entries&>(*MainManager::UI().OpenUI<Page_Entries>(EUIOderType::SupUI));
  }
  ScrollList<SolEntry> list(glm::vec2 view, Setup setup) {
    page.Tran_list->setRect({.sizeDelta = view});
    return {page, page.Tran_list, page.Sol_entry, std::move(setup)};
  }
  void show(ScrollList<SolEntry>& list, int count, bool fromStart = true) {
    filled = 0;
    list.show(
        count,
        [this](SolEntry& row, int index) {
          row.Txt_name->setText(std::to_string(index));
          ++filled;
        },
        fromStart);
  }
  // Returns the visible entries in order. Checks that each has the right position and text.
  std::vector<int> visible(ScrollList<SolEntry>& list, glm::vec2 cell, int across, ScrollType type = ScrollType::vertical) {
    std::vector<int> entries;
    const glm::vec2 half = page.Tran_list->size() / 2.0f;
    // The list also keeps rows outside the view; their text and position are checked too, but they
    // aren't returned.
    list.eachShown([&](SolEntry& row, int index) {
      EXPECT_EQ(row.Txt_name->text(), std::to_string(index));
      const glm::vec2 place =
          type == ScrollType::vertical ? glm::vec2(index % across, index / across) : glm::vec2(index / across, index % across);
      EXPECT_EQ(row.node().rect()->anchoredPosition, (place + 0.5f) * cell * glm::vec2(1, -1));
      // Distance from the center of the view to the row's nearer edge. In a 300 high view, a row
      // centered 200 away begins at 150 and isn't visible, while one that is partly inside counts.
      const glm::vec2 at = glm::abs(glm::vec2(page.Tran_list->toLocal(row.node().worldPosition()))) - cell / 2.0f;
      if (at.x < half.x - 0.01f && at.y < half.y - 0.01f) entries.push_back(index);
    });
    std::ranges::sort(entries);
    return entries;
  }
  static std::vector<int> span(int first, int last) {
    std::vector<int> all;
    for (int i = first; i <= last; ++i) all.push_back(i);
    return all;
  }
};

TEST_F(Com_ScrollComponent_, ReusesAFewRowsForAnyNumberOfEntries) {
  auto rows = list({300, 450}, {.cellsize = glm::vec2(100), .ConstraintCount = 3});
  show(rows, 50);
  // These are 7 lines of 3, while 5 lines are in view at the start.
  EXPECT_EQ(rows->GetMaxLength(), 21);
  EXPECT_EQ(filled, 21);
  EXPECT_EQ(visible(rows, glm::vec2(100), 3), span(0, 14));

  auto& view = *rows->node().get<ui::ScrollView>();
  for (const auto& [position, first, last] : {std::tuple(0.0f, 36, 49), {0.5f, 18, 32}, {1.0f, 0, 14}}) {
    view.setVerticalPosition(position);
    frames(1);
    EXPECT_EQ(visible(rows, glm::vec2(100), 3), span(first, last)) << position;
  }
  show(rows, 10);
  EXPECT_EQ(filled, 10);
  EXPECT_EQ(visible(rows, glm::vec2(100), 3), span(0, 9));
}

TEST_F(Com_ScrollComponent_, CanScrollSidewaysInSeveralRows) {
  auto rows = list({300, 200}, {.scrolltype = ScrollType::horizontal, .cellsize = glm::vec2(100), .ConstraintCount = 2});
  show(rows, 101);
  // Entry 100 is alone in the last of 51 columns, so the three columns in view hold 96 to 100.
  rows->MoveIconToIndex(100, {}, 0, true);
  EXPECT_EQ(visible(rows, glm::vec2(100), 2, ScrollType::horizontal), span(96, 100));
}

TEST_F(Com_ScrollComponent_, KeepsItsScrollPositionWhenEntriesChange) {
  auto rows = list({100, 300}, {.cellsize = glm::vec2(100)});
  show(rows, 100);
  rows->MoveIconToIndex(99, {}, 0, true);
  // With 10 entries fewer the old position lies beyond the end, so the list must move back to its
  // new end, 87 to 89.
  show(rows, 90, false);
  EXPECT_EQ(filled, 6);  // the list reuses 6 row objects, and fills each only once
  EXPECT_EQ(visible(rows, glm::vec2(100), 1), span(87, 89));
  show(rows, 0, false);
  EXPECT_EQ(visible(rows, glm::vec2(100), 1), std::vector<int>());
  frames(3);
  EXPECT_EQ(filled, 0);
  show(rows, 2, false);
  EXPECT_EQ(visible(rows, glm::vec2(100), 1), span(0, 1));
}

TEST_F(Com_ScrollComponent_, ADragThatBeginsOnARowScrollsAndATapDoesnt) {
  auto rows = list({100, 300}, {.cellsize = glm::vec2(100)});
  show(rows, 100);
  frames(2);
  input().drag(rows.row(2)->Img_bg.node(), {0, 150});
  frames(30);
  EXPECT_GT(visible(rows, glm::vec2(100), 1).front(), 0);
  rows->node().get<ui::ScrollView>()->stop();  // otherwise the tap would only stop the list
  input().tap(rows.row(3)->Img_bg.node());
  frames(5);
  int taps = 0;
  rows.eachShown([&](SolEntry& row, int) { taps += row.taps; });
  // The drag that began on row 2 must not add a tap of its own.
  EXPECT_EQ(taps, 1);
}

TEST_F(Com_ScrollComponent_, ADoubleTapDoesntHitTheRowThatMovedUp) {
  auto rows = list({100, 300}, {.cellsize = glm::vec2(100)});
  show(rows, 5);
  frames(2);
  const auto taps = [&] {
    input().tap(glm::vec2(display().pixels()) / 2.f);
    frames(5);
    int all = 0;
    rows.eachShown([&](SolEntry& row, int) { all += row.taps; });
    return all;
  };
  EXPECT_EQ(taps(), 1);
  // Going from 5 entries to 4 makes the list ignore taps for a while: neither of the next two
  // counts, but one 30 frames later does. Showing 4 again removes nothing, so the tap after it
  // counts at once.
  show(rows, 4, false);
  EXPECT_EQ(taps(), 1);
  EXPECT_EQ(taps(), 1);
  frames(30);
  EXPECT_EQ(taps(), 2);
  show(rows, 4, false);
  EXPECT_EQ(taps(), 3) << "the list hasn't scrolled";
}

TEST_F(Com_ScrollComponent_, SnapsToTheNearestPage) {
  std::vector<int> pages;
  auto rows = list({100, 100},
                   {.scrolltype = ScrollType::horizontal, .cellsize = glm::vec2(100), .Islocation = true, .back = [&](int page) {
                      pages.push_back(page);
                    }});
  show(rows, 5);
  frames(2);
  auto& view = *rows->node().get<ui::ScrollView>();
  // Five pages leave four steps: 0.375 * 4 = 1.5 goes to page 1, 0.4 * 4 = 1.6 to page 2 and 0.9 *
  // 4 = 3.6 to page 4.
  for (const auto& [position, page] : {std::pair(0.375f, 1), {0.4f, 2}, {0.9f, 4}}) {
    view.setHorizontalPosition(position);
    frames(1);
    EXPECT_EQ(pages.back(), page);
    EXPECT_FLOAT_EQ(view.position().x, float(page) / 4);
  }
}

TEST_F(Com_ScrollComponent_, ScrollsToAnEntryImmediatelyOrSmoothly) {
  auto rows = list({100, 100}, {.cellsize = glm::vec2(100), .showCursor = true});
  show(rows, 11);
  int done = 0;
  // The last argument makes the jump immediate: in spite of the duration of 1, the callback runs
  // before the call returns.
  rows->MoveIconToIndex(5, [&] { ++done; }, 1, true);
  EXPECT_EQ(done, 1);
  rows->MoveIconToIndex(10, [&] { ++done; }, 0.5);
  frames(5);
  EXPECT_EQ(done, 1);
  frames(15);
  EXPECT_EQ(done, 2);
  EXPECT_EQ(visible(rows, glm::vec2(100), 1), span(10, 10));
  EXPECT_TRUE(rows.row(10)->node().find("Img_Cursor"));

  rows->MoveIconToIndex(0, {}, 1);
  frames(2);
  input().drag(page.Tran_list.node(), {0, 50});  // a touch stops the smooth scrolling
  frames(60);
  // Entry 0 would be in front if the scrolling had gone on during these 60 frames.
  EXPECT_GT(visible(rows, glm::vec2(100), 1).front(), 0);
}

}  // namespace
