#pragma once
// Chat lines that come through the game server. What players write goes through the chat service.
#include "net/Sender.h"
#include "protocol/social/Chat.h"

namespace GameMsgHandler {

inline const Sender<C2G_Chat_Send> SendChatMsg_CtoG{"SendChatMsg_CtoG"};

}  // namespace GameMsgHandler
