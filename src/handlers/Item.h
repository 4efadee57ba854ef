#pragma once
// Requests to list, use, sell and combine the items in the player's bag.
#include "net/Sender.h"
#include "protocol/economy/Item.h"

namespace DispatcherName {
inline constexpr char UI_G2C_TreasureBox_Random[] = "UI_G2C_TreasureBox_Random";
inline constexpr char Page_ExileArmySpeedup_ResourcesList[] = "Page_ExileArmySpeedup_ResourcesList";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Item_List> Send_GetBagInfo{"Send_GetBagInfo"};
void Send_Use_Item(const CLS_ItemInfo& info, int count, int type);
void Send_Sell_Item(const CLS_ItemInfo& info, int count);
inline const Sender<C2G_Item_Compound> Send_Compound_Item{"Send_Compound_Item"};

// --- chests with a wheel of prizes
void RequestTreasureBoxRandom(int itemId, int count);
void RequestTreasureBoxBuyKey(int itemId, int count);

// --- resource items: items with a certain effect (EUseEffect), such as giving silver or speeding up a march
void Send_Item_ResourcesList(EUseEffect effect);
inline const Sender<C2G_Item_ResourcesUse> Send_Item_ResourcesUse{"Send_Item_ResourcesUse"};
inline const Sender<C2G_Item_ResourcesBuy> Send_Item_ResourcesBuy{"Send_Item_ResourcesBuy"};

}  // namespace GameMsgHandler
