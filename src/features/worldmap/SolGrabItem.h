#pragma once
// One of the player's own resource points, in their list.
#include "ui/Countdown.h"
#include "protocol/world/Grab.h"

class SolGrabItem : public UIBase {
public:
  void SetData(const CLS_Grab_ArmyInfo& point);

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Icon{this, "Img_Icon"};
  Text Txt_Name{this, "Txt_Name"}, Txt_Yield{this, "Txt_Yield"}, Txt_Owner{this, "Txt_Owner"};
  Countdown Txt_Time{this, "Txt_Time"};
  Button Btn_Info{this, "Btn_Info"};

  std::int32_t grabId = 0;
};
