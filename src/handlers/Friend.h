#pragma once
// Friends. Most screens send their requests directly; the functions here are shared by several screens.
#include "net/Sender.h"
#include "protocol/core/Info.h"

namespace GameMsgHandler {

inline const Sender<C2G_Info_PlayerData> GetPlayerData{"GetPlayerData"};  // requests the data of any player
void AskForFriendLists();

}  // namespace GameMsgHandler
