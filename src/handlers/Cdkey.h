#pragma once
// Request to redeem a gift code.
#include "net/Sender.h"
#include "protocol/activity/Cdkey.h"

namespace GameMsgHandler {

inline const Sender<C2G_Cdkey_Use> Send_C2G_Cdkey_Use{"Send_C2G_Cdkey_Use"};

}  // namespace GameMsgHandler
