#pragma once
// A row of the assistant: one job, or room for one.
#include "features/city/assistant_jobs.h"
#include "ui/UIBase.h"

class SolassistantItem : public UIBase {
public:
  void show(AssistantJob job);
  bool UpdateCutDownTime(double passed);  // seconds. True: the job has just ended, and only the server knows what comes now

protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_Complete{this, "Tran_Complete"}, Tran_free{this, "Tran_free"}, Tran_NotOpen{this, "Tran_NotOpen"};
  Tran Tran_work{this, "Tran_work"}, Tran_VipOpen{this, "Tran_VipOpen"};
  Button Btn_Complete{this, "Tran_Complete/1/Btn_Complete"};
  Text Txt_free{this, "Tran_free/Txt_free"}, Txt_NotOpenDes{this, "Tran_NotOpen/Txt_NotOpenDes"};
  Text Txt_VipOpenDes{this, "Tran_VipOpen/Txt_VipOpenDes"};
  Image Img_pro{this, "Tran_work/Img_sld/Img_pro"};
  Text Txt_desc{this, "Tran_work/Txt_desc"}, Txt_time{this, "Tran_work/Txt_time"};
  Button Btn_SpeedUp{this, "Tran_work/Btn_SpeedUp"};
  Image Img_icon{this, "Img_icon"};
  Button Btn_goto{this, "Btn_goto"};
  Text Txt_goto{this, "Btn_goto/Txt_goto"};

  AssistantJob job_;
  bool working_ = false;

  void UpdateSlider();
};
