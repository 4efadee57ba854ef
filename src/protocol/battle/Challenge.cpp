/*
 * Instantiates the codecs of the challenge messages, so that files that include only message.h can
 * link to encode and decode.
 */
#include "protocol/battle/Challenge.h"

#include "protocol/codec.h"

template struct Codec<C2G_Challenge_Info>;
template struct Codec<G2C_Challenge_Info>;
template struct Codec<C2G_Challenge_Battle>;
template struct Codec<G2C_Challenge_Battle>;
template struct Codec<C2G_Challenge_BattleEnd>;
template struct Codec<G2C_Challenge_BattleEnd>;
template struct Codec<C2G_Challenge_CountBuy>;
template struct Codec<G2C_Challenge_CountBuy>;
