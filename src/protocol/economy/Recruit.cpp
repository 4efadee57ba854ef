/*
 * Compiles the codecs for the barracks messages.
 */
#include "protocol/economy/Recruit.h"

#include "protocol/codec.h"

template struct Codec<C2G_Recruit_Info>;
template struct Codec<G2C_Recruit_Info>;
template struct Codec<C2G_Recruit_Start>;
template struct Codec<G2C_Recruit_Start>;
// Has no C2G partner, as the server sends it without a request.
template struct Codec<G2C_Recruit_NotifyComplete>;
template struct Codec<C2G_Recruit_Speedup>;
template struct Codec<G2C_Recruit_Speedup>;
