#pragma once
// A military affair in their list: how it stands, and the button for what comes next.
#include "protocol/world/Affairs.h"
#include "ui/UIBase.h"

void attendTo(const CLS_Affairs& affair);  // claims its reward when it is done, else shows who goes

class Com_mapEvent_item : public UIBase {
public:
  void Init(const CLS_Affairs& affair);
  void refreshTime();  // that is left

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_eventIcon{this, "Img_eventIcon"}, Img_frame{this, "Img_frame"}, Img_type{this, "Img_type"};
  Text Txt_eventName{this, "Txt_eventName"}, Txt_evenlevel{this, "Txt_evenlevel"}, Txt_state{this, "Txt_state"};
  Button Btn_goEvent{this, "Btn_goEvent"}, Btn_over{this, "Btn_over"};

  CLS_Affairs affair_;
};
