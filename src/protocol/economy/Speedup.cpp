/*
 * Compiles the codecs for querying work, buying speedup items and using them on that work.
 */
#include "protocol/economy/Speedup.h"

#include "protocol/codec.h"

template struct Codec<C2G_Player_SpeedupInfo>;
template struct Codec<G2C_Player_SpeedupInfo>;
template struct Codec<C2G_Player_SpeedupBuy>;
template struct Codec<G2C_Player_SpeedupBuy>;
template struct Codec<C2G_Player_Speedup>;
template struct Codec<G2C_Player_Speedup>;
