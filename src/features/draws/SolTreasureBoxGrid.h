#pragma once
// Shows a prize on the screen for treasure boxes: a possible prize, or one that the player has won.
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
