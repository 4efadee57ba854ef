#pragma once
// Requests for military affairs: tasks on which the player sends generals for some time, to get an award.
#include "net/Sender.h"
#include "protocol/world/Affairs.h"

namespace GameMsgHandler {

inline const Sender<C2G_Affairs_List> Send_C2G_GetMapEventsList{"Send_C2G_GetMapEventsList"};
inline const Sender<C2G_Affairs_Begin> Send_C2G_BeginMapEvent{"Send_C2G_BeginMapEvent"};
inline const Sender<C2G_Affairs_Award> Send_C2G_MapEventBalance{"Send_C2G_MapEventBalance"};
inline const Sender<C2G_Affairs_Cancel> SendRequestCancelMilitaryAffairs{"SendRequestCancelMilitaryAffairs"};

}  // namespace GameMsgHandler
