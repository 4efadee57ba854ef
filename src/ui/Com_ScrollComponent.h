#pragma once
// A list of any length with a small, fixed pool of items: one that leaves the view is refilled and comes in again on the
// other side. Screens use it through ScrollList, which keeps their rows.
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
    std::optional<glm::vec2> cellsize;        // 100 x 100 unless said otherwise
    int ConstraintCount = 1;                  // items across
    bool childOnTouch = false;                // items that can be dragged themselves take the list along
    bool showCursor = false;                  // marks the selected entry
    bool Islocation = false;                  // a horizontal list stops at its pages only
    std::function<void(int page)> back = {};  // after each stop at a page
    Ref<ui::ScrollView> parentScroll = {};    // moves along with this one
    int locationNumber = -1;                  // pages; -1: one for each entry
  };
  using CreateElement = std::function<Node&(int slot)>;             // the item for a place in the pool
  using RefreshElement = std::function<void(int slot, int entry)>;  // fills it

  void SetScroll(Node& parent, int entrylength, CreateElement create, RefreshElement refresh, Setup setup);
  // The same list with other entries. None: the items stay as they are, for the caller to hide.
  void refreshScroll(int entrylength, bool isReset = true, int locationNumber = -1);

  void MoveIconToIndex(int index, std::function<void()> onCompleted = {}, double time = 1, bool immediatelyMove = false);
  void reveal(int entry);  // scrolls as little as possible until the entry is in sight
  bool isInSight(int entry) const;
  void TweenMove(int index, const std::vector<float>& positions);  // of a horizontal list
  void SetCanDrag(bool canDrag);
  int GetMaxLength() const { return mMaxLength; }  // how many items the pool can hold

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
  std::set<std::int32_t> passing_;  // items whose drags come here
  int mEntryLength = 0, mMaxLength = 0, mSelectIndex = -1;
  glm::vec2 viewSize_{0};
  bool mIsRunTween = false, mCanDrag = true;

  void OnLoadedUIObj() override;
  void onLateUpdate() override;

  int axis() const { return setup_.scrolltype == ScrollType::vertical ? 1 : 0; }  // along which it scrolls
  glm::vec2 cell() const { return setup_.cellsize.value_or(glm::vec2(100)); }
  int pages() const { return setup_.locationNumber == -1 ? mEntryLength : setup_.locationNumber; }
  float pageValue(int page) const;

  float scrolled() const;          // how far from the start
  float nearest(int entry) const;  // to scrolled(), with the whole entry in sight
  void layOut(float scrolled);
  void fillPool();
  void recycle();
  void snap();
  void select(int index);
  void showCursor();
  void passDrags(Node& item);
};
