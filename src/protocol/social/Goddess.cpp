/*
 * Explicitly instantiates Codec for the goddess requests and replies, so the members of these
 * specializations are compiled here.
 */
#include "protocol/social/Goddess.h"

#include "protocol/codec.h"

// A program may explicitly instantiate each specialization only once, so don't repeat these lines
// in another source file.
template struct Codec<C2G_Goddess_Seniority>;
template struct Codec<G2C_Goddess_Seniority>;
template struct Codec<C2G_Goddess_GetInfo>;
template struct Codec<G2C_Goddess_GetInfo>;
template struct Codec<C2G_Goddess_Choose>;
template struct Codec<G2C_Goddess_Choose>;
template struct Codec<C2G_Goddess_Donate>;
template struct Codec<G2C_Goddess_Donate>;
template struct Codec<C2G_Goddess_Save>;
template struct Codec<G2C_Goddess_Save>;
template struct Codec<C2G_Goddess_Defend>;
template struct Codec<G2C_Goddess_Defend>;
