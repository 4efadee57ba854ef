#include "protocol/social/Friend.h"

#include "protocol/codec.h"

template struct Codec<C2G_Friend_List>;
template struct Codec<G2C_Friend_List>;
template struct Codec<C2G_Friend_Apply>;
template struct Codec<G2C_Friend_Apply>;
