/*
 * Explicitly instantiates Codec for each message of the county city contest; the CLS_ records
 * nested in them have no line of their own. The list mixes request and reply pairs with
 * notifications, which have no C2G counterpart.
 */
#include "protocol/world/Metro.h"

#include "protocol/codec.h"

template struct Codec<G2C_Metro_NotifyRefreshInfo>;
template struct Codec<C2G_Metro_Info>;
template struct Codec<G2C_Metro_Info>;
template struct Codec<C2G_Metro_TopScore>;
template struct Codec<G2C_Metro_TopScore>;
template struct Codec<C2G_Metro_Matching>;
template struct Codec<G2C_Metro_Matching>;
template struct Codec<C2G_Metro_MatchingCancel>;
template struct Codec<G2C_Metro_MatchingCancel>;
template struct Codec<G2C_Metro_NotifyMatchingEnd>;
template struct Codec<G2C_Metro_NotifyMatchingMetro>;
template struct Codec<C2G_Metro_AttackPlayerBalance>;
template struct Codec<G2C_Metro_AttackPlayerBalance>;
template struct Codec<G2C_Metro_NotifyMatchingNpc>;
template struct Codec<C2G_Metro_AttackNpcBalance>;
template struct Codec<G2C_Metro_AttackNpcBalance>;
