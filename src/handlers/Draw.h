#pragma once
// Drawing cards in the banquet hall.
#include "net/Sender.h"
#include "protocol/economy/Draw.h"

namespace GameMsgHandler {

inline const Sender<C2G_Draw_GetInfo> SendDrawGetInfo{"SendDrawGetInfo"};
void SendDrawLuck(int drawpoolid, int drawtype);  // if tokens are missing, asks the player whether to buy them
inline const Sender<C2G_Draw_GetAward> SendDrawGetAward{"SendDrawGetAward"};

}  // namespace GameMsgHandler
