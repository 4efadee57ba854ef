/*
 * Scrolls a long list by moving and refilling a small pool of items. SetScroll() stores the setup
 * and callbacks, and refreshScroll() then lays out the content and builds the pool anew. After
 * that, onLateUpdate() lets recycle() work out from the scroll position which entry belongs in
 * each slot, and it lays out the list again when the view changes size. The scroll position has no
 * field of its own: scrolled() reads it from the place of Tran_Component, which layOut() sets.
 */
#include "ui/Com_ScrollComponent.h"

#include <algorithm>
#include <cmath>

#include "engine/tween.h"
#include "engine/ui/pointer.h"
#include "ui/EventTriggerListener.h"

namespace {

constexpr float rounding = 1;  // in points; a cut of this size at a list's edge doesn't count

template <class Handler>
void onDrags(Scope& scope, Node& node, Handler handler) {
  using Kind = ui::PointerEvent::Kind;
  auto& listener = EventTriggerListener::Get(node);
  listener.beginDrag.add(scope, [handler](const auto& event) { handler(Kind::BeginDrag, event); });
  listener.drag.add(scope, [handler](const auto& event) { handler(Kind::Drag, event); });
  listener.endDrag.add(scope, [handler](const auto& event) { handler(Kind::EndDrag, event); });
}

}  // namespace

void Com_ScrollComponent::OnLoadedUIObj() {
  mScroll = node().getOrAdd<ui::ScrollView>();
  mScroll->moved.add(scope(), [this](glm::vec2) { snap(); });
  onDrags(scope(), node(), [this](ui::PointerEvent::Kind kind, const ui::PointerEvent& event) {
    // A locked list also passes no drags on to the outer list.
    if (!mCanDrag) return;
    if (mIsRunTween) tween::kill(*mScroll);  // stops the animation, because the player drags the list himself
    if (kind == ui::PointerEvent::Kind::EndDrag) snap();
    if (setup_.parentScroll) ui::execute(setup_.parentScroll->node(), kind, event);
  });
}

void Com_ScrollComponent::SetScroll(Node& parent, int entrylength, CreateElement create, RefreshElement refresh, Setup setup) {
  // Checks before any member changes, so a list that is already set up stays intact if this
  // throws. An empty cell size passes, because cell() then supplies the default.
  if (const auto cell = setup.cellsize.value_or(glm::vec2(1)); cell.x <= 0 || cell.y <= 0 || setup.ConstraintCount <= 0)
    throw std::invalid_argument("the cells of a list need a size, and ConstraintCount must be at least 1");
  setup_ = std::move(setup);
  mCreateFunc = std::move(create);
  mRefreshFunc = std::move(refresh);
  node().setParent(parent, Keep::LocalPlace);
  node().setRect(Rect::fill());
  // Applies the setting again, because the new setup may scroll in another direction.
  SetCanDrag(mCanDrag);
  refreshScroll(entrylength, true, setup_.locationNumber);
}

void Com_ScrollComponent::refreshScroll(int entrylength, bool isReset, int locationNumber) {
  if (mEntryLength <= 0) isReset = true;  // an empty list has no scroll position to keep
  mEntryLength = entrylength;
  setup_.locationNumber = locationNumber;
  if (entrylength <= 0 || !mCreateFunc) return;
  if (isReset) mScroll->stop();
  layOut(isReset ? 0 : scrolled());
  for (const auto& item : mScrollIcons)
    if (item.node) item.node->setActive(false);
  // Dropping the slots also forgets their entries, so recycle() calls mRefreshFunc for each slot,
  // even where the entry stays the same.
  mScrollIcons.clear();
  fillPool();
  select(0);
}

// --- geometry. A line is a row of a vertical list, or a column of a horizontal list. ------------------------------------

float Com_ScrollComponent::scrolled() const {
  // Reverses the offset from layOut(): in a vertical view 400 high, y = 500 means 500 - 200 = 300
  // scrolled.
  const glm::vec3 at = Tran_Component->position();
  return (axis() == 1 ? at.y : -at.x) - viewSize_[axis()] / 2;
}

void Com_ScrollComponent::layOut(float scrolled) {
  viewSize_ = node().size();
  const int across = setup_.ConstraintCount, along = axis();
  const int lines = (mEntryLength + across - 1) / across;
  // Two spare lines cover those that are partly visible at the edges: a view of 450 with cells of
  // 100 gives 5 + 2 = 7 lines.
  mMaxLength = across * (int(viewSize_[along] / cell()[along] + 1) + 2);

  glm::vec2 size = cell() * float(across), start = viewSize_ * glm::vec2(-0.5f, 0.5f);
  size[along] = cell()[along] * float(lines);
  // If the content is shorter than the view, the upper limit is 0 and the list stays at its start.
  scrolled = std::clamp(scrolled, 0.0f, std::max(0.0f, size[along] - viewSize_[along]));
  start[along] += along == 1 ? scrolled : -scrolled;
  Tran_Component->setRect({.pivot = {0, 1}, .anchoredPosition = start, .sizeDelta = size});
}

void Com_ScrollComponent::fillPool() {
  const int count = std::min(mEntryLength, mMaxLength);
  while (int(mScrollIcons.size()) < count) {
    Node& item = mCreateFunc(int(mScrollIcons.size()));
    item.setParent(*Tran_GridLayoutGroup, Keep::LocalPlace);
    item.setActive(true);
    // `create` may return a node it has returned before; the set keeps such a node from getting
    // the drag handlers twice.
    if (setup_.childOnTouch && passing_.insert(item.instanceId()).second) passDrags(item);
    mScrollIcons.push_back({item});
  }
  recycle();
}

// Reuses the items that have left the view: fills them with the entries that come next.
void Com_ScrollComponent::recycle() {
  const int across = setup_.ConstraintCount, along = axis();
  const int poolLines = (int(mScrollIcons.size()) + across - 1) / across;
  const float middle = (scrolled() + viewSize_[along] / 2) / cell()[along];
  for (int slot = 0; slot < int(mScrollIcons.size()); ++slot) {
    const int column = slot % across, firstLine = slot / across, lastLine = (mEntryLength - 1 - column) / across;
    const int pools = int(std::round((middle - float(firstLine) - 0.5f) / float(poolLines)));
    const int line = firstLine + poolLines * std::clamp(pools, 0, (lastLine - firstLine) / poolLines);
    auto& item = mScrollIcons[std::size_t(slot)];
    const int entry = line * across + column;
    // Stores the new entry while comparing it with the old one, so a slot that keeps its entry
    // costs almost nothing per frame.
    if (!item.node || std::exchange(item.entry, entry) == entry) continue;

    const glm::vec2 place = along == 1 ? glm::vec2(column, line) : glm::vec2(line, column);
    item.node->changeRect([&](Rect& rect) {
      rect.anchorMin = rect.anchorMax = {0, 1};
      rect.pivot = {0.5f, 0.5f};
      rect.anchoredPosition = (place + 0.5f) * cell() * glm::vec2(1, -1);
    });
    mRefreshFunc(slot, entry);
  }
  if (setup_.showCursor) showCursor();
}

void Com_ScrollComponent::onLateUpdate() {
  if (mEntryLength <= 0 || mScrollIcons.empty()) return;
  if (node().size() != viewSize_) {
    // scrolled() runs before layOut() replaces viewSize_, so it still uses the size that the
    // current place was computed with.
    layOut(scrolled());
    fillPool();
  } else {
    recycle();
  }
}

// --- moving -------------------------------------------------------------------------------------------------------------

float Com_ScrollComponent::pageValue(int page) const {
  return pages() <= 1 ? 1 : float(std::clamp(page, 0, pages() - 1)) / float(pages() - 1);
}

void Com_ScrollComponent::snap() {
  if (!setup_.Islocation || setup_.scrolltype != ScrollType::horizontal || mEntryLength <= 0) return;
  // Rounds to the nearest page, with an exact half going down: of 5 pages, 0.4 gives ceil(1.1) = 2
  // and 0.375 gives 1.
  const int page = std::max(0, int(std::ceil(mScroll->position().x * float(pages() - 1) - 0.5f)));
  mScroll->setHorizontalPosition(pageValue(page));
  if (setup_.back) setup_.back(page);
}

void Com_ScrollComponent::MoveIconToIndex(int index, std::function<void()> onCompleted, double time, bool immediatelyMove) {
  if (setup_.scrolltype == ScrollType::Null) return;
  glm::vec2 target = mScroll->position();
  // A vertical position runs from 1 at the top to 0 at the bottom: index 1 of 5 pages gives 0.75.
  target[axis()] = axis() == 1 ? 1 - pageValue(index) : pageValue(index);
  const auto done = [this, index, onCompleted = std::move(onCompleted)] {
    // Cleared before the callback, which may start another move that sets the flag again.
    mIsRunTween = false;
    if (onCompleted) onCompleted();
    select(index);
  };
  tween::kill(*mScroll);
  if (immediatelyMove) {
    mScroll->setPosition(target);
    recycle();
    done();
  } else {
    mIsRunTween = true;
    tween::scroll(scope(), *mScroll, target, time).onKill(done);
  }
}

float Com_ScrollComponent::nearest(int entry) const {
  const float size = cell()[axis()], begin = float(entry / setup_.ConstraintCount) * size;
  return std::min(std::max(scrolled(), begin + size - viewSize_[axis()]), begin);
}

bool Com_ScrollComponent::isInSight(int entry) const { return std::abs(nearest(entry) - scrolled()) < rounding; }

int Com_ScrollComponent::firstInSight() const {
  return int(std::ceil(std::max(0.0f, scrolled() - rounding) / cell()[axis()])) * setup_.ConstraintCount;
}

void Com_ScrollComponent::reveal(int entry) {
  if (entry < 0 || entry >= mEntryLength || isInSight(entry)) return;
  mScroll->stop();
  layOut(nearest(entry));
  recycle();
}

float Com_ScrollComponent::placeOf(int entry) const {
  return float(entry / setup_.ConstraintCount) * cell()[axis()] - scrolled();
}

void Com_ScrollComponent::keepAt(float place, int entry) {
  // Equals the entry's beginning minus `place`: 600 and 50 give 550. Take `place` from placeOf()
  // before a change to keep the entry still.
  layOut(scrolled() + placeOf(entry) - place);
  recycle();
}

void Com_ScrollComponent::TweenMove(int index, const std::vector<float>& positions) {
  if (setup_.scrolltype != ScrollType::horizontal) return;
  tween::kill(*mScroll);
  mIsRunTween = true;
  tween::scroll(scope(), *mScroll, {positions.at(std::size_t(index)), mScroll->position().y}, 1).onKill([this] {
    mIsRunTween = false;
  });
}

void Com_ScrollComponent::SetCanDrag(bool canDrag) {
  mCanDrag = canDrag;
  mScroll->horizontal = canDrag && setup_.scrolltype == ScrollType::horizontal;
  mScroll->vertical = canDrag && setup_.scrolltype == ScrollType::vertical;
}

void Com_ScrollComponent::passDrags(Node& item) {
  onDrags(scope(), item,
          [this](ui::PointerEvent::Kind kind, const ui::PointerEvent& event) { ui::execute(node(), kind, event); });
}

// --- the cursor ---------------------------------------------------------------------------------------------------------

void Com_ScrollComponent::select(int index) {
  mSelectIndex = index;
  if (setup_.showCursor) showCursor();
}

void Com_ScrollComponent::showCursor() {
  // The selected entry has no slot while it is far out of view; the cursor is then hidden until
  // recycle() brings the entry back.
  const auto selected = std::ranges::find(mScrollIcons, mSelectIndex, &Item::entry);
  const bool shows = selected != mScrollIcons.end() && selected->node;
  if (shows && Img_Cursor->node().parent() != selected->node.get()) {
    Img_Cursor->node().setParent(*selected->node, Keep::LocalPlace);
    Img_Cursor->node().setRect(Rect::fill());
  }
  Img_Cursor.setActive(shows);
}
