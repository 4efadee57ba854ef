#pragma once
// Requests for resource points: places on the world map that yield resources. Players conquer them from each other.
#include "net/Sender.h"
#include "protocol/world/Grab.h"

namespace GameMsgHandler {

void GetCollectList();  // requests the places in the chosen region of the map that yield the chosen resource
inline const Sender<C2G_Grab_Mine> GetMyCollect{"GetMyCollect"};
void SendGrabBattle();  // attacks the chosen resource point

}  // namespace GameMsgHandler
