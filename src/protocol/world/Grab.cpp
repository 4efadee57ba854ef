/*
 * Explicitly instantiates Codec for the seven request and reply pairs about resource points, from
 * listing them to buying fights, which compiles its members for these types here.
 */
#include "protocol/world/Grab.h"

#include "protocol/codec.h"

template struct Codec<C2G_Grab_List>;
template struct Codec<G2C_Grab_List>;
template struct Codec<C2G_Grab_Battle>;
template struct Codec<G2C_Grab_Battle>;
template struct Codec<C2G_Grab_Fight>;
template struct Codec<G2C_Grab_Fight>;
template struct Codec<C2G_Grab_Info>;
template struct Codec<G2C_Grab_Info>;
template struct Codec<C2G_Grab_GiveUp>;
template struct Codec<G2C_Grab_GiveUp>;
template struct Codec<C2G_Grab_Mine>;
template struct Codec<G2C_Grab_Mine>;
template struct Codec<C2G_Grab_Buy>;
template struct Codec<G2C_Grab_Buy>;
