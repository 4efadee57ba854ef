/*
 * Explicitly instantiates Codec for each message of the royal city contest, so that the compiler
 * generates the members of these specializations in this translation unit. A message added to the
 * header gets no such instantiation until it has its own line here.
 */
#include "protocol/world/King.h"

#include "protocol/codec.h"

template struct Codec<C2G_King_InfoAcitvity>;
template struct Codec<G2C_King_InfoAcitvity>;
template struct Codec<C2G_King_Info>;
template struct Codec<G2C_King_Info>;
template struct Codec<C2G_King_TopScore>;
template struct Codec<G2C_King_TopScore>;
template struct Codec<C2G_King_Prelim>;
template struct Codec<G2C_King_Prelim>;
template struct Codec<C2G_King_PrelimEnd>;
template struct Codec<G2C_King_PrelimEnd>;
template struct Codec<C2G_King_BoxGet>;
template struct Codec<G2C_King_BoxGet>;
template struct Codec<C2G_King_MatchingJudge>;
template struct Codec<G2C_King_MatchingJudge>;
template struct Codec<C2G_King_Matching>;
template struct Codec<G2C_King_Matching>;
template struct Codec<C2G_King_MatchingCancel>;
template struct Codec<G2C_King_MatchingCancel>;
// These two have no C2G counterpart: they tell how a search for an opponent ended.
template struct Codec<G2C_King_NotifyMatchingEnd>;
template struct Codec<G2C_King_NotifyMatchingKing>;
template struct Codec<C2G_King_MatchingBalance>;
template struct Codec<G2C_King_MatchingBalance>;
