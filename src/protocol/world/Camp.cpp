/*
 * Explicitly instantiates Codec for the camp request and its reply.
 */
#include "protocol/world/Camp.h"

#include "protocol/codec.h"

template struct Codec<C2G_Camp_Info>;
template struct Codec<G2C_Camp_Info>;
