/*
 * Explicitly instantiates Codec for each treasure hunt message: request and reply pairs, and two
 * notifications that have no C2G counterpart.
 */
#include "protocol/world/Thunt.h"

#include "protocol/codec.h"

template struct Codec<C2G_Thunt_Info>;
template struct Codec<G2C_Thunt_Info>;
template struct Codec<G2C_Thunt_InfoNotify>;
template struct Codec<C2G_Thunt_March>;
template struct Codec<G2C_Thunt_March>;
template struct Codec<C2G_Thunt_Treasure>;
template struct Codec<G2C_Thunt_Treasure>;
template struct Codec<C2G_Thunt_ListSeize>;
template struct Codec<G2C_Thunt_ListSeize>;
template struct Codec<C2G_Thunt_ThuntTop>;
template struct Codec<G2C_Thunt_ThuntTop>;
template struct Codec<G2C_Thunt_TreasureNotify>;
