#pragma once
// The way into the game: from an open connection to the player's data. Also the making of a lord, and what ends a session.
#include "net/Sender.h"
#include "protocol/core/Buff.h"
#include "protocol/core/Login.h"

namespace DispatcherName {
inline constexpr char Net_CameBack[] = "Net_CameBack";  // on another link: what the last one had begun is over
inline constexpr char UI_Login_PlayerCreate[] = "UI_Login_PlayerCreate";
}  // namespace DispatcherName

namespace GameMsgHandler {

void SendPlayerLoginMsg();
void OnPlayerLoginSuccess();  // also once a lord has been made
void RequestPlayerData();
inline const Sender<C2G_Buff_Info> SendBuffInfo{"SendBuffInfo"};

inline const Sender<C2G_Login_ListState> SendLoginListState{"SendLoginListState"};
inline const Sender<C2G_Login_CheckName> SendLoginCheckName{"SendLoginCheckName"};
inline const Sender<C2G_Login_PlayerCreate> SendLoginPlayerCreate{"SendLoginPlayerCreate"};
inline const Sender<C2G_Login_PlayerDelete> SendDeleteAccount{"SendDeleteAccount"};

}  // namespace GameMsgHandler
