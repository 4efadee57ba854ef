#pragma once
// HP bar over an arrow tower.
#include "battle/control/Bartizan.h"
#include "ui/UIBase.h"

class SolTowerHpItem : public UIBase {
public:
  void show(Bartizan& tower);
  bool place();  // moves the bar over its tower; returns false if the tower has fallen

private:
  Image Img_Fill_hp{this, "Background/Img_Fill_hp"};
  Text Txt_wallHP{this, "Background/Txt_wallHP"};
  Ref<Bartizan> tower_;
};
