#pragma once
// A scrolling list of any length. Declare it as a member of the screen, and call show() whenever the list's data changes:
//
//   Tran Tran_list{this, "Tran_list"};
//   RowTemplate<SolMail> Sol_mail{this, "Sol_mail"};
//   ScrollList<SolMail> mails{*this, Tran_list, Sol_mail};
//
//   mails.show(letters, &SolMail::show);
//
// When the player scrolls, rows are reused for other entries. So the function that is passed to show() must set everything that a
// row shows. For taps, it sets the row's RowAction. It can't call setOnClick(), because a second handler for the same control is
// ignored.
#include <any>
#include <functional>
#include <string>
#include <utility>
#include <vector>

#include "net/current_request.h"
#include "ui/Com_ScrollComponent.h"
#include "ui/Rows.h"
#include "ui/UIManager.h"

template <std::derived_from<UIBase> Row>
class ScrollList {
public:
  using Setup = Com_ScrollComponent::Setup;
  using ScrollType = Com_ScrollComponent::ScrollType;
  using Fill = std::function<void(Row& row, int index)>;

  // `rows`: the template for the rows. If setup.cellsize is empty, the template's size is used.
  ScrollList(UIBase& screen, const ControlBase& area, const RowTemplate<Row>& rows, Setup setup = {})
      : screen_(screen), area_(area), setup_(std::move(setup)), make_([&rows]() -> Row& { return rows.make(); }) {}
  // Without a template, the rows are shared widgets, such as Com_PropIcon.
  ScrollList(UIBase& screen, const ControlBase& area, Setup setup = {})
      : screen_(screen),
        area_(area),
        setup_(std::move(setup)),
        make_([this]() -> Row& { return MainManager::UI().createUI<Row>(screen_); }) {}
  ScrollList(const ScrollList&) = delete;
  ScrollList& operator=(const ScrollList&) = delete;

  // Shows a list of `count` entries, and calls `fill` for each entry that becomes visible. The list keeps its scroll position. If
  // `fromStart` is true, it scrolls to its start, except during a background refresh (isBackgroundRefresh()).
  void show(int count, Fill fill, bool fromStart = false) {
    fromStart = fromStart && !isBackgroundRefresh();
    fill_ = std::move(fill);
    for (const auto& row : rows_) row->node().setActive(false);
    count_ = count;
    if (count <= 0 && !scroll_) return;
    if (scroll_) return scroll_->refreshScroll(count, fromStart, setup_.locationNumber);
    if (!setup_.cellsize) setup_.cellsize = item(0).size();
    scroll_ = MainManager::UI().createUI<Com_ScrollComponent>(screen_);
    scroll_->SetScroll(
        area_.node(), count, [this](int slot) -> Node& { return item(std::size_t(slot)); },
        [this](int slot, int entry) {
          shown_[std::size_t(slot)] = entry;
          rows_[std::size_t(slot)]->node().template getOrAdd<ui::TapContext>().version = count_;
          fill_(*rows_[std::size_t(slot)], entry);
        },
        setup_);
  }

  // Calls fill(row, entry) or fill(row, entry, index) for each entry that becomes visible. The list stores a copy of the entries.
  template <std::ranges::random_access_range Entries, class FillOne>
  void show(Entries entries, FillOne fill, bool fromStart = false) {
    const auto count = int(std::ranges::size(entries));
    show(
        count,
        [entries = std::move(entries), fill = std::move(fill)](Row& row, int index) {
          fillRow(fill, row, std::ranges::begin(entries)[index], index);
        },
        fromStart);
  }

  // Remembers what the entries belong to, for example the open tab. Returns true if this has changed, so that the new entries can
  // be shown from the start: list.show(entries, fill, list.switchTo(tab))
  template <class Subject>
  bool switchTo(Subject subject) {
    const auto* before = std::any_cast<Subject>(&subject_);
    const bool changed = before && *before != subject;
    subject_ = std::move(subject);
    return changed;
  }

  // Calls `fill` again for each visible row.
  void refill() {
    eachShown([this](Row& row, int index) { fill_(row, index); });
  }
  template <class Visit>
  void eachShown(Visit visit) {
    for (std::size_t slot = 0; slot < rows_.size(); ++slot)
      if (rows_[slot]->node().activeSelf()) visit(*rows_[slot], shown_[slot]);
  }
  Row* row(int index) {  // the row that shows this entry; null if no row shows it
    Row* found = nullptr;
    eachShown([&](Row& row, int shown) { found = shown == index ? &row : found; });
    return found;
  }

  int count() const { return count_; }
  Com_ScrollComponent* operator->() const { return &*scroll_; }  // throws until show() has been called with at least one entry
  explicit operator bool() const { return bool(scroll_); }

private:
  UIBase& screen_;
  const ControlBase& area_;
  Setup setup_;
  std::function<Row&()> make_;
  Fill fill_;
  Ref<Com_ScrollComponent> scroll_;
  std::vector<Ref<Row>> rows_;
  std::vector<int> shown_;
  int count_ = 0;
  std::any subject_;

  Node& item(std::size_t slot) {
    while (rows_.size() <= slot) rows_.push_back(make_());
    shown_.resize(rows_.size(), -1);
    return rows_[slot]->node();
  }
};
