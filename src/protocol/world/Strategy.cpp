/*
 * Explicitly instantiates Codec for each siege message, which generates the template's members for
 * these types in this translation unit. Only types with a protocol id are listed, not the CLS_
 * records inside them.
 */
#include "protocol/world/Strategy.h"

#include "protocol/codec.h"

template struct Codec<C2G_Strategy_Map>;
template struct Codec<G2C_Strategy_Map>;
template struct Codec<C2G_Strategy_CityInfo>;
template struct Codec<G2C_Strategy_CityInfo>;
template struct Codec<C2G_Strategy_FightInfo>;
template struct Codec<G2C_Strategy_FightInfo>;
// These three are refreshes without a C2G counterpart: one wall, one city, or several cities keyed
// by id.
template struct Codec<G2C_Strategy_NotifyRefreshWallHp>;
template struct Codec<G2C_Strategy_NotifyRefreshCityInfo>;
template struct Codec<G2C_Strategy_NotifyRefreshCitys>;
template struct Codec<C2G_Strategy_Mass>;
template struct Codec<G2C_Strategy_Mass>;
template struct Codec<C2G_Strategy_MatchingCancel>;
template struct Codec<G2C_Strategy_MatchingCancel>;
template struct Codec<C2G_Strategy_Defense>;
template struct Codec<G2C_Strategy_Defense>;
template struct Codec<C2G_Strategy_Attack>;
template struct Codec<G2C_Strategy_Attack>;
template struct Codec<G2C_Strategy_NotifyMatchingEndDefense>;
// An attack can meet an NPC, a wall or a player; each case has its own notification and its own
// Balance pair.
template struct Codec<G2C_Strategy_NotifyMatchingAttackNpc>;
template struct Codec<G2C_Strategy_NotifyMatchingAttackWall>;
template struct Codec<C2G_Strategy_AttackNpcBalance>;
template struct Codec<G2C_Strategy_AttackNpcBalance>;
template struct Codec<C2G_Strategy_AttackWallBalance>;
template struct Codec<G2C_Strategy_AttackWallBalance>;
template struct Codec<G2C_Strategy_NotifyMatchingAttackPlayer>;
template struct Codec<C2G_Strategy_AttackPlayerBalance>;
template struct Codec<G2C_Strategy_AttackPlayerBalance>;
