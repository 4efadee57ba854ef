#pragma once
// A row of awards. A tap on an award opens its tip.
#include <optional>
#include <span>
#include <string_view>
#include <vector>

#include "ui/SolAwordItem.h"

class AwardIcons : public Tran {
public:
  // `cell`: path of the cells' template in the screen's layout. If it is empty, the cells use the shared layout SolAwordItem.
  AwardIcons(UIBase* owner, const std::string& path, const std::string& cell = "") : Tran(owner, path), owner_(*owner) {
    if (!cell.empty()) template_.emplace(owner, path + "/" + cell);
  }

  void show(std::span<const CLS_AwardItem> awards);
  void show(std::string_view awards);      // in the format of the design tables
  void showCosts(std::string_view items);  // also shows how many of each item the player owns

  SolAwordItem& cell(std::size_t index) const { return *cells_[index]; }  // the cell of the award with this index

private:
  UIBase& owner_;
  std::optional<RowTemplate<SolAwordItem>> template_;
  std::vector<Ref<SolAwordItem>> cells_;
};
