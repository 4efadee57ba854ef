#pragma once
// Pings to the login server and to the game server. The answers update the server time.

namespace GameMsgHandler {
void SendSeverTime();
}
namespace LoginMsgHanler {
void SendSeverTime();
}
