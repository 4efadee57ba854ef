#pragma once
// Requests for four series of battles against the computer: the tower, the challenges, the barbarians and the matchless
// generals. BattleEntry.h and BattleResult.h contain the requests that start and end these battles.
#include "net/Sender.h"
#include "protocol/battle/Barbarian.h"
#include "protocol/battle/Challenge.h"
#include "protocol/battle/Tower.h"
#include "protocol/battle/Unmatched.h"

namespace DispatcherName {
inline constexpr char UI_G2C_Barbarian_GetBox[] = "UI_G2C_Barbarian_GetBox";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Tower_Info> RequestTowerInfo{"RequestTowerInfo"};

inline const Sender<C2G_Challenge_Info> Send_C2G_Challenge_Info{"Send_C2G_Challenge_Info"};
inline const Sender<C2G_Challenge_CountBuy> Send_C2G_Challenge_CountBuy{"Send_C2G_Challenge_CountBuy"};

inline const Sender<C2G_Barbarian_Info> Send_C2G_Barbarian_Info{"Send_C2G_Barbarian_Info"};
inline const Sender<C2G_Barbarian_GetBox> Send_C2G_Barbarian_GetBox{"Send_C2G_Barbarian_GetBox"};

inline const Sender<C2G_Unmatched_Info> Send_C2G_Unmatched_Info{"Send_C2G_Unmatched_Info"};
inline const Sender<C2G_Unmatched_ShopInfo> Send_C2G_Unmatched_ShopInfo{"Send_C2G_Unmatched_ShopInfo"};
inline const Sender<C2G_Unmatched_ShopBuy> Send_C2G_Unmatched_ShopBuy{"Send_C2G_Unmatched_ShopBuy"};

}  // namespace GameMsgHandler
