#pragma once
// Requests for the banquet hall, where players draw cards to win awards.
#include "net/Sender.h"
#include "protocol/economy/Draw.h"

namespace GameMsgHandler {

inline const Sender<C2G_Draw_GetInfo> SendDrawGetInfo{"SendDrawGetInfo"};
// Draws random awards. If the player has too few tokens, first asks him whether to buy the missing ones.
void SendDrawLuck(int drawpoolid, int drawtype);
inline const Sender<C2G_Draw_GetAward> SendDrawGetAward{"SendDrawGetAward"};

}  // namespace GameMsgHandler
