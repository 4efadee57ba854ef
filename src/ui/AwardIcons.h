#pragma once
// A row of awards. A tap on one tells what it is.
#include <optional>
#include <span>
#include <string_view>
#include <vector>

#include "ui/SolAwordItem.h"

class AwardIcons : public Tran {
public:
  // `cell` is the row's template in the layout; without one, the cells have their usual size.
  AwardIcons(UIBase* owner, const std::string& path, const std::string& cell = "") : Tran(owner, path), owner_(*owner) {
    if (!cell.empty()) template_.emplace(owner, path + "/" + cell);
  }

  void show(std::span<const CLS_AwardItem> awards);
  void show(std::string_view awards);      // as the design data writes them
  void showCosts(std::string_view items);  // each with what the bag holds of it

  SolAwordItem& cell(std::size_t index) const { return *cells_[index]; }  // of the award with this index

private:
  UIBase& owner_;
  std::optional<RowTemplate<SolAwordItem>> template_;
  std::vector<Ref<SolAwordItem>> cells_;
};
