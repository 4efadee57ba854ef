#pragma once
// Requests for rank races: events in which players or clans compete for the first places of a ranking.
#include "net/Sender.h"
#include "protocol/activity/AcitvityRank.h"
#include "protocol/social/Guild.h"

namespace GameMsgHandler {

inline const Sender<C2G_AcitvityRank_List> Send_ScrambleStrategy{"Send_ScrambleStrategy"};
inline const Sender<C2G_AcitvityRank_TaskAwardGet> Send_C2G_AcitvityRank_TaskAwardGet{"Send_C2G_AcitvityRank_TaskAwardGet"};
inline const Sender<C2G_AcitvityRank_Buy> Send_C2G_AcitvityRank_Buy{"Send_C2G_AcitvityRank_Buy"};
// Requests the ranking of the clans that compete in an event.
inline const Sender<C2G_Guild_ListTop> Send_C2G_Guild_ListTop{"Send_C2G_Guild_ListTop"};

}  // namespace GameMsgHandler
