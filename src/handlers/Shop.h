#pragma once
// The shop, and the treasure cabinets, which are the shops of the cities on the world map.
#include "net/Sender.h"
#include "protocol/battle/Tower.h"
#include "protocol/economy/City.h"
#include "protocol/economy/Shop.h"

namespace DispatcherName {

inline constexpr char Shop_BuyGoodsReceive[] = "Shop_BuyGoodsReceive";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Shop_List> send_C2G_SHOP_LIST{"send_C2G_SHOP_LIST"};
inline const Sender<C2G_Shop_Buy> send_C2G_SHOP_BUY{"send_C2G_SHOP_BUY"};
inline const Sender<C2G_Refresh_Diamond_Store> send_C2G_Refresh_Diamond_Store{"send_C2G_Refresh_Diamond_Store"};
inline const Sender<C2G_Tower_TokenBuy> RequestTowerTokenBuy{"RequestTowerTokenBuy"};
inline const Sender<C2G_Shop_BuyWarriorBag> Send_Shop_BuyWarriorBag{"Send_Shop_BuyWarriorBag"};  // buys slots for more generals

inline const Sender<C2G_City_ShopInfo> Send_City_ShopInfo{"Send_City_ShopInfo"};
inline const Sender<C2G_City_ShopBuy> Send_City_ShopBuy{"Send_City_ShopBuy"};

}  // namespace GameMsgHandler
