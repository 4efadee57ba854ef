#pragma once
// Notices for all players, and commands that developers send to the game server.
#include "net/Sender.h"
#include "protocol/core/Debug.h"
#include "protocol/core/Notice.h"

namespace GameMsgHandler {

inline const Sender<C2G_Notice_System> SendSystemNotice{"SendSystemNotice"};
void SendActivityNotice();  // requests the scrolling notices, but only once after the start of the program
inline const Sender<C2G_Debug_Cmd> Send_GM_DebugCmd{"Send_GM_DebugCmd"};

}  // namespace GameMsgHandler

namespace UIDataManager {

// Shows the next notice: first the page of events, then the system notice. Leaves out the page of events if there is none, or if
// the player has hidden it for the day. Does nothing outside the player's fief, during the beginner's guide, or while a
// navigation link is pending.
void RefreshOpenActRan();

}  // namespace UIDataManager
