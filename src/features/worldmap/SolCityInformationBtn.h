#pragma once
// Button above a tapped city on the world map, such as "attack" or "defend".
#include "layouts/Com_CityInformation.h"
#include "ui/RowAction.h"

class SolCityInformationBtn : public layout::SolCityInformationBtn<> {
public:
  void SetData(std::string_view btnname, std::function<void()> tapped);  // `btnname` is the text key of the caption

private:
  RowAction<> tapped_{this, Img_CityInfoBtn};
};
