#pragma once
// The exchange with the login server.

namespace LoginMsgHanler {

inline bool Inited = false;  // its handlers serve the link

void Init();  // for a new link: the network component has taken all handlers away

}  // namespace LoginMsgHanler
