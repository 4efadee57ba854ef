/*
 * Instantiates Codec for the rank races' three pairs of request and answer, including nested award
 * lists.
 */
#include "protocol/activity/AcitvityRank.h"

#include "protocol/codec.h"

template struct Codec<C2G_AcitvityRank_List>;
template struct Codec<G2C_AcitvityRank_List>;
template struct Codec<C2G_AcitvityRank_TaskAwardGet>;
template struct Codec<G2C_AcitvityRank_TaskAwardGet>;
template struct Codec<C2G_AcitvityRank_Buy>;
template struct Codec<G2C_AcitvityRank_Buy>;
