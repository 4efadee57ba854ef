#pragma once
// Logging in to the game server, from the new connection to the player's data. Also creating a lord, and messages that end a
// session.
#include "net/Sender.h"
#include "protocol/core/Buff.h"
#include "protocol/core/Login.h"

namespace DispatcherName {
// Sent after the client has logged in again. Searches and waits from before the lost connection have ended.
inline constexpr char Net_CameBack[] = "Net_CameBack";
inline constexpr char UI_Login_PlayerCreate[] = "UI_Login_PlayerCreate";
}  // namespace DispatcherName

namespace GameMsgHandler {

void SendPlayerLoginMsg();
void OnPlayerLoginSuccess();  // also runs after a lord was created
void RequestPlayerData();
inline const Sender<C2G_Buff_Info> SendBuffInfo{"SendBuffInfo"};

inline const Sender<C2G_Login_ListState> SendLoginListState{"SendLoginListState"};
inline const Sender<C2G_Login_CheckName> SendLoginCheckName{"SendLoginCheckName"};
inline const Sender<C2G_Login_PlayerCreate> SendLoginPlayerCreate{"SendLoginPlayerCreate"};
inline const Sender<C2G_Login_PlayerDelete> SendDeleteAccount{"SendDeleteAccount"};

}  // namespace GameMsgHandler
