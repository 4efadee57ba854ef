#pragma once
// A notice of the operator.
#include "ui/UIBase.h"

class Page_Notice : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Image Img_BackGround{this, "Img_BackGround"}, Img_BackGroundB{this, "Img_BackGroundB"};
  Tran Tran_Notice{this, "Tran_Notice"};
  Button Btn_Confirm{this, "Btn_Confirm"}, Btn_Close{this, "Btn_Close"};
  Text Txt_Content{this, "ScrollView/Viewport/Txt_Content"};
};
