#pragma once
// Notices for all players, and the commands of the developer assistant.
#include "net/Sender.h"
#include "protocol/core/Debug.h"
#include "protocol/core/Notice.h"

namespace GameMsgHandler {

inline const Sender<C2G_Notice_System> SendSystemNotice{"SendSystemNotice"};
void SendActivityNotice();  // only once per run of the game
inline const Sender<C2G_Debug_Cmd> Send_GM_DebugCmd{"Send_GM_DebugCmd"};

}  // namespace GameMsgHandler

namespace UIDataManager {

// Shows the notices once per login, after a city has loaded and nothing else is open: first the page of events, if there is one
// and the player hasn't hidden it for the day, then the system notice.
void RefreshOpenActRan();

}  // namespace UIDataManager
