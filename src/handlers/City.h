#pragma once
// The cities of a clan: walls, buildings, depot. Requests name a city by its uid.
#include "net/Sender.h"
#include "protocol/economy/City.h"
#include "protocol/economy/Wall.h"
#include "protocol/world/Camp.h"

namespace DispatcherName {
inline constexpr char UI_G2C_City_BuffInfo[] = "UI_G2C_City_BuffInfo";

inline constexpr char UI_DepotInfo[] = "UI_DepotInfo";
inline constexpr char UI_WallRepair[] = "UI_WallRepair";
inline constexpr char UI_WallMakeWork[] = "UI_WallMakeWork";
inline constexpr char UI_WallInfoRepair1[] = "UI_WallInfoRepair1";
inline constexpr char UI_Page_GovernmentHouse_WallInfo[] = "UI_Page_GovernmentHouse_WallInfo";
inline constexpr char UI_G2C_CityBuilding_List[] = "UI_G2C_CityBuilding_List";
inline constexpr char UI_G2C_CityBuild_LevelUp[] = "UI_G2C_CityBuild_LevelUp";
inline constexpr char UI_G2C_Camp_Info[] = "UI_G2C_Camp_Info";
inline constexpr char UI_G2C_City_ListCity[] = "UI_G2C_City_ListCity";

}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Wall_Info> Send_C2G_Wall_Info{"Send_C2G_Wall_Info"};
inline const Sender<C2G_Wall_Repair> Send_C2G_WallRepair{"Send_C2G_WallRepair"};
inline const Sender<C2G_Wall_MakeWork> Send_C2G_Wall_MakeWork{"Send_C2G_Wall_MakeWork"};

inline const Sender<C2G_CityBuilding_List> Send_GetCityBuildList{"Send_GetCityBuildList"};
inline const Sender<C2G_CityBuilding_Build> Send_building{"Send_building"};
inline const Sender<C2G_City_DepotInfo> Send_C2G_Depot_Info{"Send_C2G_Depot_Info"};
inline const Sender<C2G_Camp_Info> SendcampInfo{"SendcampInfo"};  // the garrison
inline const Sender<C2G_City_ListCity> sendListCity{"sendListCity"};
inline const Sender<C2G_City_BuffInfo> SendCityBuffInfo{"SendCityBuffInfo"};

}  // namespace GameMsgHandler
