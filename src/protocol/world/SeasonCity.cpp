/*
 * Explicitly instantiates Codec for the two request and reply pairs of the seasonal city contest.
 */
#include "protocol/world/SeasonCity.h"

#include "protocol/codec.h"

template struct Codec<C2G_SeasonCity_Info>;
template struct Codec<G2C_SeasonCity_Info>;
template struct Codec<C2G_SeasonCity_GetAward>;
template struct Codec<G2C_SeasonCity_GetAward>;
