#pragma once
// What an affair is about, on the way to sending generals there. Nothing opens it yet.
#include "ui/Com_Time.h"

class Page_MapEvent : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_Notice{this, "Tran_Notice"};
  Button Btn_Close{this, "Btn_Close"}, Btn_info{this, "Btn_info"};
  Image Img_icon{this, "Img_icon"};
  Text Txt_speTip{this, "Txt_speTip"}, Txt_speContent{this, "Txt_speContent"}, Txt_time{this, "Txt_time"};
  Ref<Com_Time> countdown_;

  void Init();
};
