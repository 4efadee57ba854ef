/*
 * Instantiates Codec for the battle messages. Each line compiles encode and decode for one
 * message, and its isRegistered initializer adds the message to the registry when the program
 * starts.
 */
#include "protocol/battle/Battle.h"

#include "protocol/codec.h"

template struct Codec<C2G_Battle_Demo>;
template struct Codec<G2C_Battle_Demo>;
template struct Codec<C2G_Battle_FightReady>;
template struct Codec<G2C_Battle_FightReady>;
template struct Codec<G2C_Battle_NotifyFightReady>;
template struct Codec<C2G_Battle_Ready>;
template struct Codec<G2C_Battle_Ready>;
template struct Codec<G2C_Battle_NotifyReady>;
template struct Codec<C2G_Battle_ForwardData>;
template struct Codec<G2C_Battle_ForwardData>;
template struct Codec<C2G_Battle_GetFightServer>;
template struct Codec<G2C_Battle_GetFightServer>;
template struct Codec<C2F_Battle_Calling>;
template struct Codec<G2F_Battle_Calling>;
