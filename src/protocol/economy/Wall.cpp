/*
 * Compiles the codecs for viewing walls, repairing them and building their defences.
 */
#include "protocol/economy/Wall.h"

#include "protocol/codec.h"

template struct Codec<C2G_Wall_Info>;
template struct Codec<G2C_Wall_Info>;
template struct Codec<C2G_Wall_Repair>;
template struct Codec<G2C_Wall_Repair>;
template struct Codec<C2G_Wall_MakeWork>;
template struct Codec<G2C_Wall_MakeWork>;
