#pragma once
// The exchange with the game server. Each module adds its senders to this namespace in a header of its own; its handlers
// stand as a table in its source file.

namespace GameMsgHandler {

inline bool Inited = false;  // its handlers serve the link

void Init();  // for a new link: the network component has taken all handlers away

}  // namespace GameMsgHandler
