#pragma once
// Resource points on the world map, which players conquer from each other.
#include "net/Sender.h"
#include "protocol/world/Grab.h"

namespace GameMsgHandler {

void GetCollectList();  // requests the points in the chosen state of the map, for the chosen resource
inline const Sender<C2G_Grab_Mine> GetMyCollect{"GetMyCollect"};
void SendGrabBattle();  // attacks the chosen point

}  // namespace GameMsgHandler
