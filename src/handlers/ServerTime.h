#pragma once
// The heartbeat of both connections. It updates the server time. If the answer is missing, the connection counts as lost.

namespace GameMsgHandler {
void SendSeverTime();
}
namespace LoginMsgHanler {
void SendSeverTime();
}
