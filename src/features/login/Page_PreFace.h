#pragma once
// The making of a lord, last step: the opening story. Its end, or a tap that skips it, leads into the city.
#include "ui/UIBase.h"

class Page_PreFace : public UIBase {
public:
  bool back() override { return goOn(), true; }

protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_Skip{this, "Tran_Effectarea/Btn_Skip"};
  Image Img_showContinueClick{this, "Tran_Effectarea/Img_showContinueClick"};

  static void goOn();
};
