#pragma once
// The box that enough merit in one day opens.
#include "ui/AwardIcons.h"
#include "ui/Countdown.h"

class Page_LegionBox : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;

private:
  Tran Tran_Legintle{this, "Tran_Legintle"};
  Button Img_Help{this, "Tran_bg/Img_Help"}, Btn_Get{this, "Tran_bg/Btn_Get"};
  Image Img_Slider{this, "Tran_bg/Img_Sliderly/Img_Slider"};
  Text Txt_Jindu{this, "Tran_bg/Img_Sliderly/Txt_Jindu"};
  AwardIcons Tran_Awardpos{this, "Tran_bg/Tran_Awardpos"};
  Countdown Txt_Restar{this, "Tran_bg/Txt_Restar"};
  bool _canget = false;

  void ShowTimeLimit();
  void RefreshSlider();
  void GetAwardClick();
};
