#pragma once
// A row of a template that shows awards as the design data writes them. A tap on one tells what it is.
#include <string_view>
#include <vector>

#include "ui/SolAwordItem.h"

class AwardIcons : public Tran {
public:
  AwardIcons(UIBase* owner, std::string_view path) : Tran(owner, path), owner_(*owner) {}

  void show(std::string_view awards);
  void showCosts(std::string_view items);  // each with what the bag holds of it

private:
  UIBase& owner_;
  std::vector<Ref<SolAwordItem>> cells_;
};
