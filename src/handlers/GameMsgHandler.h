#pragma once
// Messages of the game server. The functions of this namespace send requests. They are declared in one header per module, such as
// handlers/Mail.h. The handlers for the answers are in the source files of the modules.

namespace GameMsgHandler {

inline bool Inited = false;  // true if the handlers are registered for the current connection

void Init();  // registers the handlers; Network calls this before it connects to the game server

}  // namespace GameMsgHandler
