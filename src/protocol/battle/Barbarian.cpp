/*
 * Instantiates Codec for the barbarian messages.
 */
#include "protocol/battle/Barbarian.h"

#include "protocol/codec.h"

template struct Codec<C2G_Barbarian_Info>;
template struct Codec<G2C_Barbarian_Info>;
template struct Codec<C2G_Barbarian_Battle>;
template struct Codec<G2C_Barbarian_Battle>;
template struct Codec<C2G_Barbarian_BattleEnd>;
template struct Codec<G2C_Barbarian_BattleEnd>;
template struct Codec<C2G_Barbarian_GetBox>;
// Lacks the CLS_BarbarianInfo that G2C_Barbarian_BattleEnd returns, so ListBarbarianBox isn't
// refreshed by it.
template struct Codec<G2C_Barbarian_GetBox>;
