/*
 * Explicitly instantiates Codec for the messages of the exile maps, which compiles its members
 * here. Most of them are request and reply pairs, covering defence, marches, scouting and
 * bookmarks.
 */
#include "protocol/world/Exile.h"

#include "protocol/codec.h"

// The server's message about the player's own base and armies has no C2G counterpart.
template struct Codec<G2C_Exile_PushExileInfoMy>;
template struct Codec<C2G_Exile_DefenseSoldiers>;
template struct Codec<G2C_Exile_DefenseSoldiers>;
template struct Codec<C2G_Exile_DefenseArmy>;
template struct Codec<G2C_Exile_DefenseArmy>;
template struct Codec<C2G_Exile_MapInfo>;
template struct Codec<G2C_Exile_MapInfo>;
template struct Codec<C2G_Exile_Move>;
template struct Codec<G2C_Exile_Move>;
template struct Codec<C2G_Exile_Attack>;
template struct Codec<G2C_Exile_Attack>;
template struct Codec<C2G_Exile_Scout>;
template struct Codec<G2C_Exile_Scout>;
template struct Codec<C2G_Exile_Return>;
template struct Codec<G2C_Exile_Return>;
template struct Codec<C2G_Exile_Speedup>;
template struct Codec<G2C_Exile_Speedup>;
template struct Codec<C2G_Exile_ListMyGuild>;
template struct Codec<G2C_Exile_ListMyGuild>;
template struct Codec<C2G_Exile_ListMark>;
template struct Codec<G2C_Exile_ListMark>;
template struct Codec<C2G_Exile_Mark>;
template struct Codec<G2C_Exile_Mark>;
template struct Codec<C2G_Exile_MarkRemove>;
template struct Codec<G2C_Exile_MarkRemove>;
template struct Codec<C2G_Exile_Assist>;
template struct Codec<G2C_Exile_Assist>;
// This one has no C2G counterpart either. The reply to C2G_Exile_Move is the empty G2C_Exile_Move,
// while the old and new positions travel in this message.
template struct Codec<G2C_Exile_NotifyMove>;
