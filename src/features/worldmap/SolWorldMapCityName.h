#pragma once
// A city on the overview of the world: its name, and its kind or its level.
#include "protocol/world/Map.h"
#include "ui/UIBase.h"

class SolWorldMapCityName : public UIBase {
public:
  CLS_MapCityInfo mMapCityInfo;

  void InitData(const CLS_MapCityInfo& data);
  void ChangeType(bool showLevel);
  void SetSelect(bool select) { Img_Select.setActive(select); }

private:
  Text Txt_CityLevel{this, "Txt_CityLevel"}, Txt_CityName{this, "Txt_CityName"};
  Image Img_CityTypeIcon{this, "Img_CityTypeIcon"}, Img_Select{this, "Img_Select"};
};
