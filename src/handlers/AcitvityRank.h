#pragma once
// The rank races. Their requests don't lock the UI.
#include "net/Sender.h"
#include "protocol/activity/AcitvityRank.h"
#include "protocol/social/Guild.h"

namespace GameMsgHandler {

inline const Sender<C2G_AcitvityRank_List> Send_ScrambleStrategy{"Send_ScrambleStrategy"};
inline const Sender<C2G_AcitvityRank_TaskAwardGet> Send_C2G_AcitvityRank_TaskAwardGet{"Send_C2G_AcitvityRank_TaskAwardGet"};
inline const Sender<C2G_AcitvityRank_Buy> Send_C2G_AcitvityRank_Buy{"Send_C2G_AcitvityRank_Buy"};
inline const Sender<C2G_Guild_ListTop> Send_C2G_Guild_ListTop{"Send_C2G_Guild_ListTop"};  // the race between clans

}  // namespace GameMsgHandler
