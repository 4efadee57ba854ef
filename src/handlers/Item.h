#pragma once
// The bag.
#include "net/Sender.h"
#include "protocol/economy/Item.h"

namespace GameMsgHandler {

void Send_Item_ResourcesList(EUseEffect effect);  // what brings more of a resource
inline const Sender<C2G_Item_Compound> Send_Compound_Item{"Send_Compound_Item"};

}  // namespace GameMsgHandler
