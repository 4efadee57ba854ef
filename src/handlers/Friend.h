#pragma once
// Requests for the lists of friends and for the data of other players.
#include "net/Sender.h"
#include "protocol/core/Info.h"

namespace GameMsgHandler {

inline const Sender<C2G_Info_PlayerData> GetPlayerData{"GetPlayerData"};  // requests the data of any player
void AskForFriendLists();

}  // namespace GameMsgHandler
