#pragma once
// Rows that all exist at once, made beside their template as they are needed; those left over hide. Long lists use ScrollList.
//
//   RowTemplate<SolStar> Sol_star{this, "Tran_stars/Sol_star"};
//   Rows<SolStar> stars{Sol_star};
//   stars.show(5, [](SolStar& row, int index) { ... });
#include <vector>

#include "ui/UIBase.h"

template <std::derived_from<UIBase> Row>
class Rows {
public:
  explicit Rows(const RowTemplate<Row>& rowTemplate) : template_(rowTemplate) {}

  template <class Fill>
  void show(int count, Fill fill) {
    while (int(rows_.size()) < count) rows_.push_back(template_.make());
    for (int i = 0; i < int(rows_.size()); ++i) {
      rows_[std::size_t(i)]->node().setActive(i < count);
      if (i < count) fill(*rows_[std::size_t(i)], i);
    }
  }

  template <class Visit>
  void each(Visit visit) const {  // that shows
    for (const auto& row : rows_)
      if (row->node().activeSelf()) visit(*row);
  }

private:
  const RowTemplate<Row>& template_;
  std::vector<Ref<Row>> rows_;
};
