#pragma once
// Login to the game server: from the new connection until the player's data has arrived. Also handles the creation of a lord and
// messages that end a session.
#include "net/Sender.h"
#include "protocol/core/Buff.h"
#include "protocol/core/Login.h"

namespace DispatcherName {
// Event after each login and reconnection. Screens refresh their data and stop waiting for messages of the old connection.
inline constexpr char Net_CameBack[] = "Net_CameBack";
inline constexpr char UI_Login_PlayerCreate[] = "UI_Login_PlayerCreate";
}  // namespace DispatcherName

namespace GameMsgHandler {

void SendPlayerLoginMsg();
void OnPlayerLoginSuccess();  // requests the player's data; call it after a login and after creating a lord
void RequestPlayerData();
inline const Sender<C2G_Buff_Info> SendBuffInfo{"SendBuffInfo"};

inline const Sender<C2G_Login_ListState> SendLoginListState{"SendLoginListState"};
inline const Sender<C2G_Login_CheckName> SendLoginCheckName{"SendLoginCheckName"};
inline const Sender<C2G_Login_PlayerCreate> SendLoginPlayerCreate{"SendLoginPlayerCreate"};
inline const Sender<C2G_Login_PlayerDelete> SendDeleteAccount{"SendDeleteAccount"};

}  // namespace GameMsgHandler
