#pragma once
// A prize on the ring of a treasure box.
#include "ui/Com_PropIcon.h"

class SolTreasureBoxGrid : public UIBase {
public:
  void show(const CLS_AwardItem& prize) { icon->SetIcon(prize.ConfigId, prize.Type, Com_PropIcon::ClickType::None, prize.Count); }
  void Select(bool selected) { Img_Selected.setActive(selected); }

private:
  Control<Com_PropIcon> icon{this, "Com_PropIcon"};
  Image Img_Selected{this, "Img_Selected"};
};
