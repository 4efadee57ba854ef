#pragma once
// A row of awards. If they don't fit, the row gets smaller. A tap on an award shows details about it.
#include <optional>
#include <span>
#include <string_view>
#include <vector>

#include "ui/SolAwordItem.h"

class AwardIcons : public Tran {
public:
  // `cell`: name of the template for one award, a child of `path` in the layout; if empty, the widget SolAwordItem is used.
  AwardIcons(UIBase* owner, const std::string& path, const std::string& cell = "") : Tran(owner, path), owner_(*owner) {
    if (!cell.empty()) template_.emplace(owner, path + "/" + cell);
  }

  void show(std::span<const CLS_AwardItem> awards);
  void show(std::string_view awards);      // such as "21_1001_5|2_0_100": EAwardType, id, count
  void showCosts(std::string_view items);  // shows the owned and the required amount, such as "3/5"

  SolAwordItem& cell(std::size_t index) const { return *cells_[index]; }

private:
  UIBase& owner_;
  std::optional<RowTemplate<SolAwordItem>> template_;
  std::vector<Ref<SolAwordItem>> cells_;
  float relativeScale_ = 1;  // compared with the scale in the layout

  void shrinkToFit();
};
