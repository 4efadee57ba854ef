#pragma once
// Requests about friends and about other players. Several screens send them.
#include "net/Sender.h"
#include "protocol/core/Info.h"

namespace GameMsgHandler {

inline const Sender<C2G_Info_PlayerData> GetPlayerData{"GetPlayerData"};  // requests the data of any player
void AskForFriendLists();

}  // namespace GameMsgHandler
