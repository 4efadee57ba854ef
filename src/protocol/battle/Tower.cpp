/*
 * Instantiates the codecs of the tower messages and thereby registers ids 8200 to 8207 during
 * static initialization.
 */
#include "protocol/battle/Tower.h"

#include "protocol/codec.h"

template struct Codec<C2G_Tower_Info>;
template struct Codec<G2C_Tower_Info>;
template struct Codec<C2G_Tower_Battle>;
template struct Codec<G2C_Tower_Battle>;
template struct Codec<C2G_Tower_BattleEnd>;
template struct Codec<G2C_Tower_BattleEnd>;
template struct Codec<C2G_Tower_TokenBuy>;
template struct Codec<G2C_Tower_TokenBuy>;
