#pragma once
// One of the shop's goods.
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class Com_PropIcon;
struct CLS_ShopGoodsInfo;

class Solitem : public UIBase {
public:
  void RefreshItemGoods(const CLS_ShopGoodsInfo& goods, UIBase& screen);
  void SetSelect(bool selected) { Img_goosSelect.setActive(selected); }

  RowAction<std::int32_t> onTap;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_goosSelect{this, "Img_goosSelect"}, Img_icon{this, "Img_icon"};
  Text Txt_name{this, "Txt_name"};
  Image Img_MoneyType{this, "Img_MoneyType"};
  Text Txt_costNum{this, "Txt_costNum"};
  Image Img_sale{this, "Img_sale"};
  Text Txt_salePrecent{this, "Img_sale/Txt_salePrecent"}, Txt_salePrecentZhe{this, "Img_sale/Txt_salePrecentZhe"};  // "8" "off"

  std::int32_t goodsId = 0;
  Ref<Com_PropIcon> propIcon;
};
