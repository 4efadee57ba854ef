#pragma once
// Button for a category or subcategory of the trading house.
#include "data/market_categories.h"
#include "layouts/Page_CocNew.h"
#include "ui/RowAction.h"

class SolScrollBtn : public layout::SolScrollBtn<> {
public:
  void SetBtnInfo(const CocBtnData& category, bool chosen);

  RowAction<> onTap{this};
};
