#pragma once
// A short list that creates one row for each entry. If the list gets shorter, the unused rows are hidden and reused later. Use
// ScrollList for long lists.
//
//   RowTemplate<SolStar> Sol_star{this, "Tran_stars/Sol_star"};
//   Rows<SolStar> stars{Sol_star};
//   stars.show(5, [](SolStar& row, int index) { ... });
//   stars.show(generals, &SolStar::show);
#include <functional>
#include <ranges>
#include <vector>

#include "engine/ui/second_tap.h"
#include "ui/UIBase.h"

template <class Fill, class Row, class Entry>
void fillRow(Fill& fill, Row& row, const Entry& entry, int index) {
  if constexpr (std::invocable<Fill&, Row&, const Entry&>) std::invoke(fill, row, entry);
  else std::invoke(fill, row, entry, index);
}

template <std::derived_from<UIBase> Row>
class Rows {
public:
  explicit Rows(const RowTemplate<Row>& rowTemplate) : template_(rowTemplate) {}

  template <class Fill>
  void show(int count, Fill fill) {
    while (int(rows_.size()) < count) rows_.push_back(template_.make());
    for (int i = 0; i < int(rows_.size()); ++i) {
      rows_[std::size_t(i)]->node().setActive(i < count);
      rows_[std::size_t(i)]->node().template getOrAdd<ui::TapContext>().version = count;
      if (i < count) fill(*rows_[std::size_t(i)], i);
    }
  }

  // Shows one row per entry. Calls fill(row, entry) or fill(row, entry, index).
  template <std::ranges::random_access_range Entries, class Fill>
  void show(const Entries& entries, Fill fill) {
    show(int(std::ranges::size(entries)),
         [&](Row& row, int index) { fillRow(fill, row, std::ranges::begin(entries)[index], index); });
  }

  template <class Visit>
  void each(Visit visit) const {  // calls `visit` for each visible row
    for (const auto& row : rows_)
      if (row->node().activeSelf()) visit(*row);
  }

private:
  const RowTemplate<Row>& template_;
  std::vector<Ref<Row>> rows_;
};
