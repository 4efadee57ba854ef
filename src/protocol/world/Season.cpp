/*
 * Explicitly instantiates Codec for each message about season information, rankings and awards.
 */
#include "protocol/world/Season.h"

#include "protocol/codec.h"

template struct Codec<C2G_Season_Info>;
template struct Codec<G2C_Season_Info>;
template struct Codec<G2C_Season_InfoNotify>;
template struct Codec<C2G_Season_Top>;
template struct Codec<G2C_Season_Top>;
template struct Codec<C2G_Season_GetAward>;
template struct Codec<G2C_Season_GetAward>;
