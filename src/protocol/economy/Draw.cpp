/*
 * Generates the Codec code for the three requests of the banquet hall and their replies.
 */
#include "protocol/economy/Draw.h"

#include "protocol/codec.h"

template struct Codec<C2G_Draw_GetInfo>;
template struct Codec<G2C_Draw_GetInfo>;
template struct Codec<C2G_Draw_Luck>;
template struct Codec<G2C_Draw_Luck>;
template struct Codec<C2G_Draw_GetAward>;
template struct Codec<G2C_Draw_GetAward>;
