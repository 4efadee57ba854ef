#pragma once
// The main city's government office. It keeps up the wall of the inner city, and its level decides what the city brings its clan.
#include "features/buildings/CityBuildingPage.h"
#include "protocol/economy/Wall.h"

class SolTechnologyLevelDes : public UIBase {
public:
  void SetDate(const struct ConfigCityBuff& buff, bool present);

private:
  Text Txt_SolLv{this, "Txt_SolLv"}, Txt_SolDes{this, "Txt_SolDes"};
};

class Page_GovernmentHouse : public CityBuildingPage {
public:
  Page_GovernmentHouse() : CityBuildingPage(EBuildingType::府衙, {{"innercity", "LangIns_0225_19"}}) {}

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  Tran Tran_innercity{this, "Tran_innercity"};
  Image Img_Science{this, "Tran_innercity/Img_Science"};
  Text Txt_TechnologyName{this, "Tran_innercity/Txt_TechnologyName"}, Txt_TechnologyDes{this, "Tran_innercity/Txt_TechnologyDes"};
  RowTemplate<SolTechnologyLevelDes> Sol_TechnologyLevelDes{this, "Tran_innercity/Tran_Postion/Sol_TechnologyLevelDes"};
  Rows<SolTechnologyLevelDes> TechLvDesItem{Sol_TechnologyLevelDes};

  Slider Sld_innercitysld{this, "Tran_innercity/Sld_innercitysld"};
  Text Txt_innercitysldtxt{this, "Tran_innercity/Sld_innercitysld/Txt_innercitysldtxt"};
  Image Img_burning{this, "Tran_innercity/Img_burning"};
  Text Txt_ranstime{this, "Tran_innercity/Txt_ranstime"};
  RowTemplate<SolUpdateRes> Sol_governmentHouseItem{this, "Tran_innercity/Tran_itemscrollarea/SolUpdateRes"};
  Rows<SolUpdateRes> _usepropslist{Sol_governmentHouseItem};
  Button Btn_xiubu{this, "Tran_innercity/Btn_xiubu"};

  Ref<Com_Time> _burningtime;

  void SetGovernmentHouseData(const CLS_WallInfo& wall);
  void showBuffs();
};
