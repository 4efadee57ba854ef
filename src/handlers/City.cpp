/*
 * Handles the answers about cities on the world map. The building list becomes mCurCity, and a
 * later building answer updates a single entry in it. The other answers aren't stored here; they
 * are announced for the UI.
 */
#include "handlers/City.h"

#include "app/prompt.h"
#include "features/buildings/CityManager.h"
#include "net/Handlers.h"

namespace {

void built(const Received<G2C_CityBuilding_Build>& answer) {
  const auto& building = answer.body.BuildingInfo;
  // Overwrites the building at this position in place. If mCurCity has no entry for the position,
  // nothing is added, but the prompt still appears.
  if (auto* known = MainManager::City().mCurCity.DictBuilding.find(building.Pos)) *known = building;
  prompt("LangIns_0306_101");
}

// Needs nothing from the answer, whose data reaches the UI through the announced event.
void trapsBuilt(const Received<G2C_Wall_MakeWork>&) { prompt("Ins_20190829_030"); }

const Handlers handlers{
    on<G2C_Wall_Info>("Recive_Wall_RepairInfobyte")
        .reads()
        .announce("UI_WallInfoRepair1")
        .announce("UI_Page_GovernmentHouse_WallInfo"),
    acts<G2C_Wall_Repair>("ReciveWallRepair").announce("UI_WallRepair"),
    acts<G2C_Wall_MakeWork>("ReciveMakeWork", trapsBuilt).announce("UI_WallMakeWork"),

    on<G2C_CityBuilding_List>("ret_GetCityBuildList", [](const auto& answer) { MainManager::City().mCurCity = answer.body; })
        .reads()
        .announce("UI_G2C_CityBuilding_List"),
    acts<G2C_CityBuilding_Build>("ret_Building", built).announce("UI_G2C_CityBuild_LevelUp"),
    on<G2C_City_DepotInfo>("Recive_Depot_Infobyte").reads().announce("UI_DepotInfo"),
    on<G2C_Camp_Info>("ReceiveCampInfo").reads().announce("UI_G2C_Camp_Info"),
    on<G2C_City_ListCity>("ret_ListCity").reads().announce("UI_G2C_City_ListCity"),
    on<G2C_City_BuffInfo>("_receiveCity_BuffInfo").reads().announce("UI_G2C_City_BuffInfo"),
};

}  // namespace
