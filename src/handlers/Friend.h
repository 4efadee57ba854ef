#pragma once
// Friends. Their screens send the requests themselves; this one serves them all.
#include "net/Sender.h"
#include "protocol/core/Info.h"

namespace GameMsgHandler {

inline const Sender<C2G_Info_PlayerData> GetPlayerData{"GetPlayerData"};  // the card of any player
void AskForFriendLists();

}  // namespace GameMsgHandler
