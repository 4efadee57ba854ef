#pragma once
// Chat messages of the game server. Messages of the separate chat service are in sdk/IMManager.h.
#include "net/Sender.h"
#include "protocol/social/Chat.h"

namespace DispatcherName {
inline constexpr char Chat_Chat_Remove[] = "Chat_Chat_Remove";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Chat_Send> SendChatMsg_CtoG{"SendChatMsg_CtoG"};

}  // namespace GameMsgHandler
