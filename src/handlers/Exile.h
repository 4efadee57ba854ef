#pragma once
// The exile maps, and the fort that defends the player there.
#include "net/Sender.h"
#include "protocol/world/Exile.h"

namespace GameMsgHandler {

inline const Sender<C2G_Exile_DefenseSoldiers> SendExile_DefenseSoldiers{"SendExile_DefenseSoldiers"};  // so many more of each arm

}  // namespace GameMsgHandler
