#pragma once
// Page for the government office of a clan's city. Players repair the wall of the inner city here. The office's level determines
// the bonuses that the city gives its clan.
#include "features/buildings/CityBuildingPage.h"
#include "features/buildings/WallState.h"
#include "layouts/Page_GovernmentHouse.h"

class SolTechnologyLevelDes : public layout::SolTechnologyLevelDes<> {
public:
  void SetDate(const struct ConfigCityBuff& buff, bool present);
};

class Page_GovernmentHouse : public layout::Page_GovernmentHouse<CityBuildingPage> {
public:
  Page_GovernmentHouse()
      : layout::Page_GovernmentHouse<CityBuildingPage>(EBuildingType::府衙, "FieldBuild_hud_fuya",
                                                       {{"info", "LangIns_0225_18"}, {"innercity", "LangIns_0225_19"}}) {}

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  Rows<SolTechnologyLevelDes> TechLvDesItem{Sol_TechnologyLevelDes};

  Widget<WallState> state_{this, "Tran_innercity/Wall/WallState"};

  void SetGovernmentHouseData(const CLS_WallInfo& wall);
  void showBuffs();
};
