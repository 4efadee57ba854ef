#pragma once
// A category of the trading house, or one below it.
#include "data/market_categories.h"
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class SolScrollBtn : public UIBase {
public:
  void SetBtnInfo(const CocBtnData& category, bool chosen);

  RowAction<> onTap;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Bg1{this, "Img_Bg1"}, Img_Bg2{this, "Img_Bg2"};  // chosen, of each level
  Text Txt_ItemText1{this, "Txt_ItemText1"}, Txt_ItemText2{this, "Txt_ItemText2"};
};
