#pragma once
// Resource points. Their battles: BattleEntry.h and BattleResult.h.
#include "net/Sender.h"
#include "protocol/world/Grab.h"

namespace GameMsgHandler {

void GetCollectList();  // of the chosen state and kind
inline const Sender<C2G_Grab_Mine> GetMyCollect{"GetMyCollect"};
void SendGrabBattle();  // for the chosen point

}  // namespace GameMsgHandler
