#pragma once
// Messages of the game server. Each module has a header, which adds functions for its requests to this namespace, and a source
// file with a table of handlers for the answers.

namespace GameMsgHandler {

inline bool Inited = false;  // true if the handlers are registered for the current connection

void Init();  // registers the handlers for a new connection, because Network has removed all of them

}  // namespace GameMsgHandler
