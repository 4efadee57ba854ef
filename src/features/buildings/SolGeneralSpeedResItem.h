#pragma once
// An item that the speed-up screen offers: to be used where the player holds some, else to be bought.
#include "features/buildings/SpeedItemFace.h"
#include "layouts/Page_GeneralSpeed.h"
#include "protocol/core/ItemRecords.h"

class SolGeneralSpeedResItem : public layout::SolGeneralSpeedResItem<> {
public:
  void SetData(const CLS_ShopGoodsInfo& data);

  CLS_ShopGoodsInfo CurData;

private:
  Widget<SpeedItemFace> face_{this, "SpeedItemFace"};
};
