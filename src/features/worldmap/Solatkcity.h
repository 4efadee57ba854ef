#pragma once
// A line of news from a siege, in a list of them.
#include "features/worldmap/BigMapPvpDataPro.h"
#include "ui/UIBase.h"

class Solatkcity : public UIBase {
public:
  void Init(const CLS_GameNotify& notic) { Txt_atk->setPlain(BigMapPvpDataPro::Init(notic)); }

private:
  Text Txt_atk{this, "Txt_atk"};
};
