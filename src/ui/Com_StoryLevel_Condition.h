#pragma once
// What earns one of a station's stars, and whether the player has done it.
#include "ui/UIBase.h"

class Com_StoryLevel_Condition : public UIBase {
public:
  void SetInfo(std::string rStr, bool rIsActice) {
    Txt_Desc->setText(std::move(rStr));
    Tran_completeTip.setActive(rIsActice);
  }

private:
  Text Txt_Desc{this, "Txt_Desc"};
  Tran Tran_completeTip{this, "Tran_completeTip"};
};
