#pragma once
// A ScrollList with one chosen entry. The list remembers the id of the chosen entry:
//
//   ChoiceList<SolMark, Mark, &Mark::Id> marks{*this, Tran_list, Sol_mark};
//
//   marks.fill = [this](SolMark& row, const Mark& mark, bool isChosen) {
//     row.show(mark, isChosen);
//     row.tapped = [this, id = mark.Id] { marks.choose(id); };
//   };
//   marks.chosen = [this](const Mark* mark) { showDetails(mark); };  // null: nothing is chosen
//   marks.open(answer.marks);    // shows another list from the top, and chooses its first entry
//   marks.update(answer.marks);  // the same list with new data: the chosen entry stays chosen if it still exists
//
// If nothing is chosen, or the chosen entry no longer exists, update() scrolls to the top and chooses the first entry. With
// `replacesLost = false`, update() chooses nothing and doesn't scroll. During a background refresh, open() works like update(),
// and the chosen entry stays at the same place on the screen. If it isn't visible, the first visible entry stays there, except at
// the start of the list, where new entries appear.
#include <algorithm>
#include <functional>
#include <optional>
#include <utility>
#include <vector>

#include "ui/ScrollList.h"

template <std::derived_from<UIBase> Row, class Entry, auto idOf>
class ChoiceList {
public:
  using Id = std::remove_cvref_t<std::invoke_result_t<decltype(idOf), const Entry&>>;

  using Setup = ScrollList<Row>::Setup;

  ChoiceList(UIBase& screen, const ControlBase& area, const RowTemplate<Row>& rows, Setup setup = {})
      : list_(screen, area, rows, std::move(setup)) {}
  ChoiceList(UIBase& screen, const ControlBase& area, Setup setup = {}) : list_(screen, area, std::move(setup)) {}

  std::function<void(Row& row, const Entry& entry, bool isChosen)> fill;
  // Runs at the end of open(), update(), reorder(), choose() and chooseNone(). `entry` is null if nothing is chosen.
  std::function<void(const Entry* entry)> chosen;
  bool replacesLost = true;
  bool choosesFirst = true;  // false: open() and update() don't choose the first entry automatically

  void open(std::vector<Entry> entries, std::optional<Id> choice = {}) {
    if (isBackgroundRefresh()) return update(std::move(entries));
    entries_ = std::move(entries);
    id_ = choice;
    if (!find()) chooseFirst();
    show(true);
    reveal();
    notify();
  }

  void update(std::vector<Entry> entries) {
    const bool wasInSight = isInSight();
    const int followed = wasInSight ? indexOf(*find()) : list_ ? list_->firstInSight() : 0;
    std::optional<Id> still;  // the entry that stays at its place
    float place = 0;
    if (isBackgroundRefresh() && (wasInSight || followed > 0) && followed < int(entries_.size())) {
      still = std::invoke(idOf, entries_[std::size_t(followed)]);
      place = list_->placeOf(followed);
    }
    entries_ = std::move(entries);
    const bool isLost = !find(), startsOver = isLost && replacesLost;
    if (isLost) id_.reset();
    if (startsOver) chooseFirst();
    show(startsOver);
    if (const auto* entry = find(still); entry && !startsOver) list_->keepAt(place, indexOf(*entry));
    if (wasInSight || startsOver) reveal();  // keeps the chosen entry in view, unless the player has scrolled away from it
    notify();
  }

  // Shows the same entries in another order, from the top. The chosen entry stays chosen, even if it is out of view then.
  void reorder(std::vector<Entry> entries) {
    entries_ = std::move(entries);
    show(true);
    notify();
  }

  void choose(Id id) {
    id_ = id;
    list_.refill();
    reveal();  // the tapped row may be partly outside the view
    notify();
  }
  void chooseNone() {
    id_.reset();
    list_.refill();
    notify();
  }

  const std::vector<Entry>& entries() const { return entries_; }
  const Entry* selected() const { return find(); }
  Row* row(Id id) {  // null if no row shows the entry with this id
    const auto at = std::ranges::find(entries_, id, idOf);
    return at == entries_.end() ? nullptr : list_.row(int(at - entries_.begin()));
  }
  void reveal() {  // scrolls to the chosen entry
    if (const auto* entry = find(); entry && list_) list_->reveal(indexOf(*entry));
  }

private:
  ScrollList<Row> list_;
  std::vector<Entry> entries_;
  std::optional<Id> id_;

  const Entry* find(const std::optional<Id>& id) const {
    const auto at = id ? std::ranges::find(entries_, *id, idOf) : entries_.end();
    return at == entries_.end() ? nullptr : &*at;
  }
  const Entry* find() const { return find(id_); }
  int indexOf(const Entry& entry) const { return int(&entry - entries_.data()); }
  bool isInSight() const {
    const auto* entry = find();
    return entry && list_ && list_->isInSight(indexOf(*entry));
  }
  void chooseFirst() {
    id_.reset();
    if (choosesFirst && !entries_.empty()) id_ = std::invoke(idOf, entries_.front());
  }
  void show(bool fromStart) {
    list_.show(
        int(entries_.size()),
        [this](Row& row, int index) {
          const auto& entry = entries_[std::size_t(index)];
          fill(row, entry, id_ == std::invoke(idOf, entry));
        },
        fromStart);
  }
  void notify() {
    if (chosen) chosen(find());
  }
};
