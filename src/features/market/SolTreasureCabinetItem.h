#pragma once
// One of the goods of a treasure pavilion.
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class Com_PropIcon;
struct CLS_ShopGoodsInfo;
struct ConfigCityShop;
struct ConfigItem;

class SolTreasureCabinetItem : public UIBase {
public:
  void SetData(const CLS_ShopGoodsInfo& goods, const ConfigCityShop& row, const ConfigItem& item, int pavilionLevel,
               UIBase& screen);

  RowAction<> onBuy;

protected:
  void OnLoadedUIObj() override;

private:
  Tran Img_ShopGoodsFrame{this, "Img_ShopGoodsFrame"};
  Text Txt_Name{this, "Txt_Name"};
  Text Txt_Pricetxt{this, "Txt_Pricetxt"};
  Image Img_currency{this, "Img_currency"};
  Text Txt_Count{this, "Txt_Count"};  // how many are left, or the level that the pavilion needs
  Button Btn_Buy{this, "Btn_Buy"};

  Ref<Com_PropIcon> icon_;
};
