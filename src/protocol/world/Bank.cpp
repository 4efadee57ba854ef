/*
 * Explicitly instantiates Codec for the ten request and reply pairs of the Chang'an event, which
 * compiles its members here.
 */
#include "protocol/world/Bank.h"

#include "protocol/codec.h"

template struct Codec<C2G_Bank_Info>;
template struct Codec<G2C_Bank_Info>;
template struct Codec<C2G_Bank_SignIn>;
template struct Codec<G2C_Bank_SignIn>;
template struct Codec<C2G_Bank_WarZone>;
template struct Codec<G2C_Bank_WarZone>;
template struct Codec<C2G_Bank_WarZoneAward>;
template struct Codec<G2C_Bank_WarZoneAward>;
template struct Codec<C2G_Bank_WarZoneFight>;
// This reply has no fields, but it is a type of its own, so an instantiation for its base
// EmptyMessage<8410> would not cover it.
template struct Codec<G2C_Bank_WarZoneFight>;
template struct Codec<C2G_Bank_WarZoneBalance>;
template struct Codec<G2C_Bank_WarZoneBalance>;
template struct Codec<C2G_Bank_RobberFight>;
template struct Codec<G2C_Bank_RobberFight>;
template struct Codec<C2G_Bank_RobberBalance>;
template struct Codec<G2C_Bank_RobberBalance>;
template struct Codec<C2G_Bank_Top>;
template struct Codec<G2C_Bank_Top>;
template struct Codec<C2G_Bank_TopCountry>;
template struct Codec<G2C_Bank_TopCountry>;
