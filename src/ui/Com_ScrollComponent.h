#pragma once
// A scrolling list of any length that needs only a small pool of items: an item that leaves the view at one end shows a new entry
// at the other end. Screens in C++ use this class through ScrollList.
#include <functional>
#include <optional>
#include <set>
#include <vector>

#include "layouts/Com_ScrollComponent.h"

class Com_ScrollComponent : public layout::Com_ScrollComponent<> {
public:
  enum class ScrollType { horizontal, vertical, Null };

  struct Setup {
    ScrollType scrolltype = ScrollType::vertical;
    std::optional<glm::vec2> cellsize;        // empty: 100 x 100; in a ScrollList, the size of its rows
    int ConstraintCount = 1;                  // items per row of a vertical list, or per column of a horizontal list
    bool childOnTouch = false;                // true: dragging an item scrolls the list even if the item handles drags itself
    bool showCursor = false;                  // shows a frame around the selected entry
    bool Islocation = false;                  // true: a horizontal list snaps to the nearest page
    std::function<void(int page)> back = {};  // for Islocation: runs after the list has snapped to a page
    Ref<ui::ScrollView> parentScroll = {};    // outer list that also receives the drags on this list
    int locationNumber = -1;                  // number of pages; -1: one per entry
  };
  using CreateElement = std::function<Node&(int slot)>;             // returns the item with this index in the pool
  using RefreshElement = std::function<void(int slot, int entry)>;  // fills the item with the data of this entry

  void SetScroll(Node& parent, int entrylength, CreateElement create, RefreshElement refresh, Setup setup);
  // Changes the number of entries, and fills all visible items again. If `entrylength` is 0, the caller must hide the items.
  void refreshScroll(int entrylength, bool isReset = true, int locationNumber = -1);

  void MoveIconToIndex(int index, std::function<void()> onCompleted = {}, double time = 1, bool immediatelyMove = false);
  void reveal(int entry);  // scrolls just far enough to show the whole entry
  bool isInSight(int entry) const;
  int firstInSight() const;             // the first entry that is wholly visible; can be the number of entries
  float placeOf(int entry) const;       // distance from the beginning of the visible part to the entry
  void keepAt(float place, int entry);  // scrolls until the entry is at this place, or to the end of the list
  void TweenMove(int index, const std::vector<float>& positions);  // horizontal lists only
  void SetCanDrag(bool canDrag);
  int GetMaxLength() const { return mMaxLength; }  // maximum number of items in the pool, which the list reuses

private:
  struct Item {
    Ref<Node> node;
    int entry = -1;
  };

  Ref<ui::ScrollView> mScroll;
  Setup setup_{.scrolltype = ScrollType::Null};
  CreateElement mCreateFunc;
  RefreshElement mRefreshFunc;
  std::vector<Item> mScrollIcons;
  std::set<std::int32_t> passing_;  // Node::instanceId() of the items whose drags also scroll this list
  int mEntryLength = 0, mMaxLength = 0, mSelectIndex = -1;
  glm::vec2 viewSize_{0};
  bool mIsRunTween = false, mCanDrag = true;

  void OnLoadedUIObj() override;
  void onLateUpdate() override;

  int axis() const { return setup_.scrolltype == ScrollType::vertical ? 1 : 0; }  // scrolling direction: 0 is x, 1 is y
  glm::vec2 cell() const { return setup_.cellsize.value_or(glm::vec2(100)); }
  int pages() const { return setup_.locationNumber == -1 ? mEntryLength : setup_.locationNumber; }
  float pageValue(int page) const;

  float scrolled() const;          // scroll position: distance from the start
  float nearest(int entry) const;  // the nearest scroll position that shows the whole entry
  void layOut(float scrolled);
  void fillPool();
  void recycle();
  void snap();
  void select(int index);
  void showCursor();
  void passDrags(Node& item);
};
