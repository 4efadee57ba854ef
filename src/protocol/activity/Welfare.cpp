/*
 * Instantiates Codec for the messages of the welfare events and the collecting event.
 */
#include "protocol/activity/Welfare.h"

#include "protocol/codec.h"

template struct Codec<C2G_Welfare_Info>;
template struct Codec<G2C_Welfare_Info>;
template struct Codec<C2G_Welfare_Award>;
template struct Codec<G2C_Welfare_Award>;
template struct Codec<C2G_CollectActivity_GetAward>;
template struct Codec<G2C_CollectActivity_GetAward>;
