#pragma once
// Requests for the arena, where players fight the saved line-ups of other players. BattleEntry.cpp handles the answer that starts
// a battle. BattleResult.h contains the request that reports the result.
#include "net/Sender.h"
#include "protocol/battle/Arena.h"

namespace GameMsgHandler {

inline const Sender<C2G_Arena_Info> Send_G2C_Arena_Info{"Send_G2C_Arena_Info"};
inline const Sender<C2G_Arena_Defense> Send_C2G_Arena_Defense{"Send_C2G_Arena_Defense"};
inline const Sender<C2G_Arena_TOP> Send_C2G_Arena_TOP{"Send_C2G_Arena_TOP"};
inline const Sender<C2G_ArenaBattleReport> Send_C2G_ArenaBattleReport{"Send_C2G_ArenaBattleReport"};
inline const Sender<C2G_ArenaMatch_Buy> Send_C2G_ArenaMatch_Buy{"Send_C2G_ArenaMatch_Buy"};
inline const Sender<C2G_ArenaMatch_Refresh> Send_C2G_ArenaMatch_Refresh{"Send_C2G_ArenaMatch_Refresh"};
inline const Sender<C2G_ArenaMatch_Battle> send_C2G_ArenaMatch_Battle{"send_C2G_ArenaMatch_Battle"};

}  // namespace GameMsgHandler
