#pragma once
// Drawing cards in the banquet hall.
#include "net/Sender.h"
#include "protocol/economy/Draw.h"

namespace GameMsgHandler {

inline const Sender<C2G_Draw_GetInfo> SendDrawGetInfo{"SendDrawGetInfo"};
void SendDrawLuck(int drawpoolid, int drawtype);  // asks first if the player has to buy tokens
inline const Sender<C2G_Draw_GetAward> SendDrawGetAward{"SendDrawGetAward"};

}  // namespace GameMsgHandler
