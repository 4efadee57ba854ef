#pragma once
// One way to draw from a pool, once or several times, with what it costs.
#include "protocol/economy/Draw.h"
#include "ui/RowAction.h"
#include "ui/UIBase.h"

struct ConfigDraw;

class SolBanquetCardModel : public UIBase {
public:
  void SetData(EDrawType type, const ConfigDraw& pool);

  RowAction<> onDraw;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_costtype{this, "Img_costtype"};
  Text Txt_costcount{this, "Img_costtype/Txt_costcount"};
  Button Btn_chouka{this, "Btn_chouka"};
  Text Txt_Btnchouka{this, "Btn_chouka/Txt_Btnchouka"};
};
