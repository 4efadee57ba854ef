/*
 * Instantiates Codec for the arena messages.
 */
#include "protocol/battle/Arena.h"

#include "protocol/codec.h"

template struct Codec<C2G_Arena_Info>;
template struct Codec<G2C_Arena_Info>;
template struct Codec<C2G_Arena_TOP>;
template struct Codec<G2C_Arena_TOP>;
template struct Codec<C2G_ArenaMatch_Refresh>;
// The reply is empty; the opponents themselves are carried by G2C_Arena_Info.
template struct Codec<G2C_ArenaMatch_Refresh>;
// Sends an index, not a Puid, so it depends on the order of the last ArenaMatchPlayers.
template struct Codec<C2G_ArenaMatch_Battle>;
template struct Codec<G2C_ArenaMatch_Battle>;
template struct Codec<C2G_ArenaMatch_Balance>;
template struct Codec<G2C_ArenaMatch_Balance>;
template struct Codec<C2G_ArenaBattleReport>;
template struct Codec<G2C_ArenaBattleReport>;
template struct Codec<C2G_ArenaMatch_Buy>;
template struct Codec<G2C_ArenaMatch_Buy>;
template struct Codec<C2G_Arena_Defense>;
template struct Codec<G2C_Arena_Defense>;
