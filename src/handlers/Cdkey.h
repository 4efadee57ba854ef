#pragma once
// Request for gift codes, which players enter to get awards. Only the server can check the codes.
#include "net/Sender.h"
#include "protocol/activity/Cdkey.h"

namespace GameMsgHandler {

inline const Sender<C2G_Cdkey_Use> Send_C2G_Cdkey_Use{"Send_C2G_Cdkey_Use"};

}  // namespace GameMsgHandler
