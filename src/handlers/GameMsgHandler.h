#pragma once
// Messages of the game server. Each module adds its senders to this namespace in its own header; its handlers are a table in its
// source file.

namespace GameMsgHandler {

inline bool Inited = false;  // the handlers are registered for the current connection

void Init();  // registers the handlers for a new connection, because Network has removed all of them

}  // namespace GameMsgHandler
