#pragma once
// List cell for an item on sale in the treasure pavilion, a shop in a clan's city.
#include "layouts/Page_TreasureCabinet.h"
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class Com_PropIcon;
struct CLS_ShopGoodsInfo;
struct ConfigCityShop;
struct ConfigItem;

class SolTreasureCabinetItem : public layout::SolTreasureCabinetItem<> {
public:
  void SetData(const CLS_ShopGoodsInfo& goods, const ConfigCityShop& row, const ConfigItem& item, int pavilionLevel,
               UIBase& screen);

  RowAction<> onBuy{this, Btn_Buy};

private:
  Ref<Com_PropIcon> icon_;
};
