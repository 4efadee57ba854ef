/*
 * Explicitly instantiates Codec for the four request and reply pairs about bandits, which compiles
 * its members here.
 */
#include "protocol/world/Bandits.h"

#include "protocol/codec.h"

template struct Codec<C2G_Bandits_Info>;
template struct Codec<G2C_Bandits_Info>;
template struct Codec<C2G_Bandits_Battle>;
template struct Codec<G2C_Bandits_Battle>;
template struct Codec<C2G_Bandits_Buy>;
template struct Codec<G2C_Bandits_Buy>;
template struct Codec<C2G_Bandits_Reset>;
template struct Codec<G2C_Bandits_Reset>;
