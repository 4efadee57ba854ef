/*
 * Instantiates the codecs of the matchless generals messages. A message added to the header needs
 * a line here, or code that uses its codec won't link.
 */
#include "protocol/battle/Unmatched.h"

#include "protocol/codec.h"

template struct Codec<C2G_Unmatched_Info>;
template struct Codec<G2C_Unmatched_Info>;
template struct Codec<C2G_Unmatched_Battle>;
template struct Codec<G2C_Unmatched_Battle>;
template struct Codec<C2G_Unmatched_BattleEnd>;
template struct Codec<G2C_Unmatched_BattleEnd>;
template struct Codec<C2G_Unmatched_ShopInfo>;
template struct Codec<G2C_Unmatched_ShopInfo>;
template struct Codec<C2G_Unmatched_ShopBuy>;
template struct Codec<G2C_Unmatched_ShopBuy>;
