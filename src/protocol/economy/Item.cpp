/*
 * Compiles the encoder and decoder of each bag message here, so code that sends or reads them
 * needs just the declarations in message.h.
 */
#include "protocol/economy/Item.h"

#include "protocol/codec.h"

template struct Codec<C2G_Item_List>;
template struct Codec<G2C_Item_List>;
template struct Codec<C2G_Item_Sell>;
template struct Codec<G2C_Item_Sell>;
template struct Codec<C2G_Item_Use>;
template struct Codec<G2C_Item_Use>;
template struct Codec<C2G_Item_Compound>;
template struct Codec<G2C_Item_Compound>;
template struct Codec<C2G_Item_ResourcesList>;
template struct Codec<G2C_Item_ResourcesList>;
// Takes a vector of items, where C2G_Item_Use holds a single id and count.
template struct Codec<C2G_Item_ResourcesUse>;
template struct Codec<G2C_Item_ResourcesUse>;
template struct Codec<C2G_Item_ResourcesBuy>;
template struct Codec<G2C_Item_ResourcesBuy>;
template struct Codec<C2G_Item_CombatUse>;
template struct Codec<G2C_Item_CombatUse>;
