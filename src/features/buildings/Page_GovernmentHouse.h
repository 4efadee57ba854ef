#pragma once
// The main city's government office. It keeps up the wall of the inner city, and its level decides what the city brings its clan.
#include "features/buildings/CityBuildingPage.h"
#include "features/buildings/WallState.h"

class SolTechnologyLevelDes : public UIBase {
public:
  void SetDate(const struct ConfigCityBuff& buff, bool present);

private:
  Text Txt_SolLv{this, "Txt_SolLv"}, Txt_SolDes{this, "Txt_SolDes"};
};

class Page_GovernmentHouse : public CityBuildingPage {
public:
  Page_GovernmentHouse()
      : CityBuildingPage(EBuildingType::府衙, "FieldBuild_hud_fuya",
                         {{"info", "LangIns_0225_18"}, {"innercity", "LangIns_0225_19"}}) {}

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  Tran Tran_innercity{this, "Tran_innercity"};
  Image Img_Science{this, "Tran_innercity/Img_Science"};
  Text Txt_TechnologyName{this, "Tran_innercity/Txt_TechnologyName"}, Txt_TechnologyDes{this, "Tran_innercity/Txt_TechnologyDes"};
  Text Txt_TechnologyLv{this, "Tran_innercity/Txt_TechnologyLv"};
  RowTemplate<SolTechnologyLevelDes> Sol_TechnologyLevelDes{this, "Tran_innercity/Tran_Postion/Sol_TechnologyLevelDes"};
  Rows<SolTechnologyLevelDes> TechLvDesItem{Sol_TechnologyLevelDes};

  Image Img_burning{this, "Tran_innercity/Img_burning"};  // the wall is damaged
  Control<WallState> state_{this, "Tran_innercity/Wall/WallState"};

  void SetGovernmentHouseData(const CLS_WallInfo& wall);
  void showBuffs();
};
