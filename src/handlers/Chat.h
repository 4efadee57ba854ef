#pragma once
// Chat messages that arrive through the game server. Players write through the chat service.
#include "net/Sender.h"
#include "protocol/social/Chat.h"

namespace DispatcherName {
inline constexpr char Chat_Chat_Remove[] = "Chat_Chat_Remove";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Chat_Send> SendChatMsg_CtoG{"SendChatMsg_CtoG"};

}  // namespace GameMsgHandler
