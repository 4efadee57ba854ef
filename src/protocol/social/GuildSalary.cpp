/*
 * Compiles the Codec members for three salary requests and their replies: listing members, paying
 * them, listing cities.
 */
#include "protocol/social/GuildSalary.h"

#include "protocol/codec.h"

template struct Codec<C2G_GuildSalary_ListMbs>;
template struct Codec<G2C_GuildSalary_ListMbs>;
template struct Codec<C2G_GuildSalary_Pay>;
template struct Codec<G2C_GuildSalary_Pay>;
template struct Codec<C2G_GuildSalary_ListCity>;
template struct Codec<G2C_GuildSalary_ListCity>;
