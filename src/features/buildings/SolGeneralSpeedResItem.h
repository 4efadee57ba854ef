#pragma once
// Row for an item on the speed-up screen, with buttons to use the item, or to buy it if the player has none.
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
