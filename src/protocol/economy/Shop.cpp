/*
 * Compiles the codecs for the shop, gold and general limit messages.
 */
#include "protocol/economy/Shop.h"

#include "protocol/codec.h"

template struct Codec<C2G_Shop_List>;
template struct Codec<G2C_Shop_List>;
template struct Codec<C2G_Shop_Buy>;
template struct Codec<G2C_Shop_Buy>;
template struct Codec<C2G_Shop_QuickBuy>;
template struct Codec<G2C_Shop_QuickBuy>;
template struct Codec<C2G_Refresh_Diamond_Store>;
// Has the same fields as G2C_Shop_List but sends DictPage last instead of first, so the two
// encodings can't be interchanged.
template struct Codec<G2C_Refresh_Diamond_Store>;
template struct Codec<C2G_Shop_BuyWarriorBag>;
template struct Codec<G2C_Shop_BuyWarriorBag>;
template struct Codec<C2G_Buy_Gold>;
template struct Codec<G2C_Buy_Gold>;
