#pragma once
// The heartbeat of both links. It brings the server's time, and its wait ends a connection that has died unnoticed.

namespace GameMsgHandler {
void SendSeverTime();
}
namespace LoginMsgHanler {
void SendSeverTime();
}
