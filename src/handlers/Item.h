#pragma once
// The bag.
#include "net/Sender.h"
#include "protocol/economy/Item.h"

namespace GameMsgHandler {

inline const Sender<C2G_Item_Compound> Send_Compound_Item{"Send_Compound_Item"};

}  // namespace GameMsgHandler
