#pragma once
// Cell for an offer of another player in the trading house.
#include "features/market/GoodsIcon.h"
#include "layouts/Page_CocNew.h"
#include "ui/RowAction.h"
#include "ui/SolTrivaldWarriorStars.h"

class SolItemInfo : public layout::SolItemInfo<> {
public:
  void show(const CocInfo& info, UIBase& screen);
  void SetSelecteState(bool selected) { Img_Selected.setActive(selected); }

  RowAction<> onTap{this};

private:
  StarRow SellheroStarsList{this, "Tran_SellStarsHorGroup", "Sol_TrivaldWarriorStars"};
  GoodsIcon icon_;
};
