#pragma once
// What the server announces to everyone, and the commands of the developer assistant.
#include "net/Sender.h"
#include "protocol/core/Debug.h"
#include "protocol/core/Notice.h"

namespace GameMsgHandler {

inline const Sender<C2G_Notice_System> SendSystemNotice{"SendSystemNotice"};
void SendActivityNotice();  // once in a run of the game
inline const Sender<C2G_Debug_Cmd> Send_GM_DebugCmd{"Send_GM_DebugCmd"};

}  // namespace GameMsgHandler

namespace UIDataManager {

// A city has loaded: once a login, as soon as nothing else goes on, the page of the events opens, where the client has one and
// the player still wants it that day, and when he has closed it the system's notice.
void RefreshOpenActRan();

}  // namespace UIDataManager
