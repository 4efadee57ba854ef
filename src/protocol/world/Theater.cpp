/*
 * Explicitly instantiates Codec for each message of the drill hall, from information and rankings
 * to the search for an opponent and the result of the battle.
 */
#include "protocol/world/Theater.h"

#include "protocol/codec.h"

template struct Codec<C2G_Theater_Info>;
template struct Codec<G2C_Theater_Info>;
template struct Codec<C2G_Theater_Top>;
template struct Codec<G2C_Theater_Top>;
template struct Codec<C2G_Theater_Report>;
template struct Codec<G2C_Theater_Report>;
template struct Codec<C2G_Theater_GetBox>;
template struct Codec<G2C_Theater_GetBox>;
template struct Codec<C2G_Theater_Matching>;
template struct Codec<G2C_Theater_Matching>;
template struct Codec<C2G_Theater_MatchingCancel>;
template struct Codec<G2C_Theater_MatchingCancel>;
template struct Codec<G2C_Theater_NotifyMatchingEnd>;
template struct Codec<G2C_Theater_NotifyMatchingPlayer>;
// Both messages carry BattleUid, which ties the reported result to the battle announced in
// CLS_BattleInfo.
template struct Codec<C2G_Theater_AttackPlayerBalance>;
template struct Codec<G2C_Theater_AttackPlayerBalance>;
