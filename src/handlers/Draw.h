#pragma once
// Requests for the banquet hall, where players draw cards to win awards.
#include "net/Sender.h"
#include "protocol/economy/Draw.h"

namespace GameMsgHandler {

inline const Sender<C2G_Draw_GetInfo> SendDrawGetInfo{"SendDrawGetInfo"};
void SendDrawLuck(int drawpoolid, int drawtype);  // draws cards; if tokens are missing, first asks the player whether to buy them
inline const Sender<C2G_Draw_GetAward> SendDrawGetAward{"SendDrawGetAward"};

}  // namespace GameMsgHandler
