#pragma once
// Notices for all players, and the commands of the developer assistant.
#include "net/Sender.h"
#include "protocol/core/Debug.h"
#include "protocol/core/Notice.h"

namespace GameMsgHandler {

inline const Sender<C2G_Notice_System> SendSystemNotice{"SendSystemNotice"};
void SendActivityNotice();  // only the first call after the start of the game sends the request
inline const Sender<C2G_Debug_Cmd> Send_GM_DebugCmd{"Send_GM_DebugCmd"};

}  // namespace GameMsgHandler

namespace UIDataManager {

// Shows the next notice if the player is in his fief and no guide is running. The first notice is the page of events, unless the
// player has hidden this page for the day. The second one is the system notice.
void RefreshOpenActRan();

}  // namespace UIDataManager
