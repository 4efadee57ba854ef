#pragma once
// The loading screen: a picture, a tip, and how far it is.
#include "ui/UIBase.h"

class Page_LoadLayer : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload& data) override;

private:
  Image Img_bg{this, "Img_bg"};
  Slider Tran_Slider{this, "Tran_group/Tran_Slider"};
  Text Txt_ProLabel{this, "Tran_group/Txt_ProLabel"}, Txt_Tip{this, "Tran_group/Txt_Tip"};

  void showProgress(float value);
  void showTip();
  void showPicture();
};
