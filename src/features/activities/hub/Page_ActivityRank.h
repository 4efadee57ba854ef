#pragma once
// The web page that announces the events. The player may ask not to see it again that day. Nothing opens it yet.
#include "sdk/WebView.h"
#include "ui/UIBase.h"

class Page_ActivityRank : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Image Img_bg{this, "Img_bg"};
  Tran RecTran_ShowAct{this, "Tran_ActivityRank/RecTran_ShowAct"};
  Button Btn_Recep{this, "Tran_ActivityRank/Btn_Recep"};
  Toggle Tog_Choose{this, "Tran_ActivityRank/Tog_Choose"};

  WebView web;

  void ShowActivityRank();
  void CloseActyRank();
};
