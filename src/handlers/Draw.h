#pragma once
// Drawing cards in the banquet hall.
#include "net/Sender.h"
#include "protocol/economy/Draw.h"

namespace DispatcherName {

inline constexpr char UI_G2C_Draw_GetInfo[] = "UI_G2C_Draw_GetInfo";
inline constexpr char UI_G2C_Draw_Luck[] = "UI_G2C_Draw_Luck";
inline constexpr char UI_G2C_Draw_GetAward[] = "UI_G2C_Draw_GetAward";

}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Draw_GetInfo> SendDrawGetInfo{"SendDrawGetInfo"};
void SendDrawLuck(int drawpoolid, int drawtype);  // asks first where the player has to buy tokens for it
inline const Sender<C2G_Draw_GetAward> SendDrawGetAward{"SendDrawGetAward"};

}  // namespace GameMsgHandler
