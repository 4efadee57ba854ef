#pragma once
// The leader of a clan signs it up for one of four war zones.
#include "ui/Rows.h"

class SolSnatchZone : public UIBase {
public:
  Image Img_Zone{this, "Img_Zone"};
  Text Txt_Zone{this, "Txt_Zone"};
  Image Img_Chosen{this, "Img_Chosen"};
};

class SnatchZoneChoice : public UIBase {
public:
  void show();

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_SelectAtkArea{this, "Img_SelectAtkArea"};  // the backdrop
  Tran Tran_SelectAtkAreatitle{this, "Tran_Window/Tran_SelectAtkAreatitle"};
  RowTemplate<SolSnatchZone> Sol_Zone{this, "Tran_Window/Tran_Zones/Sol_Zone"};
  Rows<SolSnatchZone> zones_{Sol_Zone};
  Button Btn_SelectAtkAreaArrirm{this, "Tran_Window/Btn_SelectAtkAreaArrirm"};
  int chosen_ = 0;
};
