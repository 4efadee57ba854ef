#pragma once
// A resource point, with who holds it and for how long.
#include "ui/Countdown.h"
#include "protocol/world/Grab.h"

class Com_Collect : public UIBase {
public:
  void SetData(const CLS_Grab_ArmyInfo& point);
  void ClearData();

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Icon{this, "Img_Icon"}, Img_qi{this, "Img_Icon/Img_qi"};
  Text Txt_Name{this, "Img_Icon/Txt_Name"}, Txt_Grabber{this, "Img_Icon/Txt_Grabber"};
  Slider Sld_Updating{this, "Img_Icon/Sld_Updating"};
  Countdown Txt_Time{this, "Img_Icon/Sld_Updating/Txt_Time"};

  std::int32_t grabId = 0;

  void OnClickInfo();
};
