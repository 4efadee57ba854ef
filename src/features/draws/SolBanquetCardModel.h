#pragma once
// Button to buy one or several random generals from a pool. Shows the price.
#include "layouts/Page_TheBanquetHall.h"
#include "protocol/economy/Draw.h"
#include "ui/RowAction.h"

struct ConfigDraw;

class SolBanquetCardModel : public layout::SolBanquetCardModel<> {
public:
  void SetData(EDrawType type, const ConfigDraw& pool);

  RowAction<> onDraw{this, Btn_chouka};
};
