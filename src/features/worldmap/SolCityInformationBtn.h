#pragma once
// One thing that the player can do with the city that he has tapped.
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class SolCityInformationBtn : public UIBase {
public:
  void SetData(std::string_view btnname, std::function<void()> tapped);  // its name is the key of its caption

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_CityInfoBtn{this, "Img_CityInfoBtn"};
  Text Txt_CityInfoName{this, "Img_CityInfoBtn/Txt_CityInfoName"};

  RowAction<> tapped_;
};
