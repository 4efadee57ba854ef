#pragma once
// Resource points. Their battles are in BattleEntry.h and BattleResult.h.
#include "net/Sender.h"
#include "protocol/world/Grab.h"

namespace GameMsgHandler {

void GetCollectList();  // requests the points of the chosen state and type
inline const Sender<C2G_Grab_Mine> GetMyCollect{"GetMyCollect"};
void SendGrabBattle();  // attacks the chosen point

}  // namespace GameMsgHandler
