#pragma once
// One of the player's own offers.
#include "features/market/GoodsIcon.h"
#include "ui/Com_Time.h"
#include "ui/RowAction.h"

class SolItemSmall : public UIBase {
public:
  void show(const CocInfo& info, UIBase& screen);
  void SetSelecteState(bool selected) { Img_Selected_Small.setActive(selected); }

  RowAction<> onTap;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Selected_Small{this, "Img_Selected_Small"};
  Tran Tran_ImgParent_Small{this, "Tran_ImgParent_Small"};
  Text Txt_Name_Small{this, "Txt_Name_Small"}, Txt_BuyPrice_Small{this, "Txt_BuyPrice_Small"};
  Text Txt_TimeLeft{this, "Txt_TimeLeft"};  // why there is no time left
  Control<Com_Time> mComtime{this, "Com_Time"};

  GoodsIcon icon_;

  void showState(const char* reason);
};
