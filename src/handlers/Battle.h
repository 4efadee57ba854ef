#pragma once
// Messages for battles between two players. Both clients connect to a fight server, which forwards their messages.
#include "net/Sender.h"
#include "protocol/battle/Battle.h"

namespace DispatcherName {
inline constexpr char Match_Found[] = "Match_Found";  // event: an opponent was found, so the search is over
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Battle_GetFightServer> Send_C2G_Battle_GetFightServer{"Send_C2G_Battle_GetFightServer"};
inline const Sender<C2G_Battle_FightReady> Send_C2G_Battle_FightReady{"Send_C2G_Battle_FightReady"};
inline const Sender<C2G_Battle_Ready> Send_C2G_PlayerReady{"Send_C2G_PlayerReady"};

// --- messages to the fight server
void Send_C2F_Battle_Calling(std::int64_t puid);
void Send_C2G_PlayerStateChange(std::int64_t warriorUid, const CLS_ForwardData& data);

}  // namespace GameMsgHandler
