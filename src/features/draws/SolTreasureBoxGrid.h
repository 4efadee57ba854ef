#pragma once
// Prize from a treasure box, on the ring or in the list of won prizes. A tap shows its description.
#include "ui/UIBase.h"

struct CLS_AwardItem;

class SolTreasureBoxGrid : public UIBase {
public:
  void InitData(const CLS_AwardItem& prize, UIBase& screen);
  void Select(bool selected) { Img_Selected.setActive(selected); }

private:
  Tran Tran_Item{this, "Tran_Item"};
  Image Img_Selected{this, "Img_Selected"};
  Ref<UIBase> widget_;
};
