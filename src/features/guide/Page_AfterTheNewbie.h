#pragma once
// Two pages on what to do after the first guide. Nothing opens it yet.
#include "ui/UIBase.h"

class Page_AfterTheNewbie : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Image Img_icon{this, "bg/Img_icon"};
  Text Txt_content{this, "bg/Txt_content"};
  Image Img_next{this, "bg/Img_next"};
  Image Img_next1{this, "bg/Img_next1"};

  bool end = false;  // the second page shows

  void showInfo(bool second);
};
