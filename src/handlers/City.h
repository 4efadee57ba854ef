#pragma once
// Requests about cities on the world map: their walls, buildings, treasury, guard camps and bonuses.
#include "net/Sender.h"
#include "protocol/economy/City.h"
#include "protocol/economy/Wall.h"
#include "protocol/world/Camp.h"

namespace GameMsgHandler {

inline const Sender<C2G_Wall_Info> Send_C2G_Wall_Info{"Send_C2G_Wall_Info"};
inline const Sender<C2G_Wall_Repair> Send_C2G_WallRepair{"Send_C2G_WallRepair"};
inline const Sender<C2G_Wall_MakeWork> Send_C2G_Wall_MakeWork{"Send_C2G_Wall_MakeWork"};

inline const Sender<C2G_CityBuilding_List> Send_GetCityBuildList{"Send_GetCityBuildList"};
inline const Sender<C2G_CityBuilding_Build> Send_building{"Send_building"};
inline const Sender<C2G_City_DepotInfo> Send_C2G_Depot_Info{"Send_C2G_Depot_Info"};
inline const Sender<C2G_Camp_Info> SendcampInfo{"SendcampInfo"};  // requests the camps of the city's defenders
inline const Sender<C2G_City_ListCity> sendListCity{"sendListCity"};
inline const Sender<C2G_City_BuffInfo> SendCityBuffInfo{"SendCityBuffInfo"};

}  // namespace GameMsgHandler
