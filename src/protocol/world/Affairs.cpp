/*
 * Explicitly instantiates Codec for the messages of the military affairs, from the task list to
 * cancelling, which compiles its members for them here.
 */
#include "protocol/world/Affairs.h"

#include "protocol/codec.h"

template struct Codec<C2G_Affairs_List>;
template struct Codec<G2C_Affairs_List>;
template struct Codec<C2G_Affairs_Begin>;
template struct Codec<G2C_Affairs_Begin>;
template struct Codec<C2G_Affairs_Award>;
template struct Codec<G2C_Affairs_Award>;
template struct Codec<G2C_Affairs_Notify>;
template struct Codec<C2G_Affairs_Cancel>;
template struct Codec<G2C_Affairs_Cancel>;
