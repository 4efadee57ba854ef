#pragma once
// Row for one of the player's own offers in the trading house.
#include "features/market/GoodsIcon.h"
#include "layouts/Page_CocNew.h"
#include "ui/Com_Time.h"
#include "ui/RowAction.h"

class SolItemSmall : public layout::SolItemSmall<> {
public:
  void show(const CocInfo& info, UIBase& screen);
  void SetSelecteState(bool selected) { Img_Selected_Small.setActive(selected); }

  RowAction<> onTap{this};

private:
  Widget<Com_Time> mComtime{this, "Com_Time"};

  GoodsIcon icon_;

  void showState(const char* reason);
};
