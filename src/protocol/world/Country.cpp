/*
 * Explicitly instantiates Codec for the twelve request and reply pairs of the country protocol,
 * which compiles its members here. The template's definition must be visible at these lines, hence
 * the include of codec.h.
 */
#include "protocol/world/Country.h"

#include "protocol/codec.h"

// Only the messages are listed. Records nested in them, such as CLS_CountryInfo, have no explicit
// instantiation here.
template struct Codec<C2G_Country_Info>;
template struct Codec<G2C_Country_Info>;
template struct Codec<C2G_Country_Manifesto>;
template struct Codec<G2C_Country_Manifesto>;
template struct Codec<C2G_Country_CityCount>;
template struct Codec<G2C_Country_CityCount>;
template struct Codec<C2G_Country_PolicySet>;
template struct Codec<G2C_Country_PolicySet>;
template struct Codec<C2G_Country_CorpsInfo>;
template struct Codec<G2C_Country_CorpsInfo>;
template struct Codec<C2G_Country_CorpsListGuild>;
template struct Codec<G2C_Country_CorpsListGuild>;
template struct Codec<C2G_Country_CorpsSet>;
template struct Codec<G2C_Country_CorpsSet>;
template struct Codec<C2G_Country_ShopInfo>;
template struct Codec<G2C_Country_ShopInfo>;
template struct Codec<C2G_Country_ShopBuy>;
template struct Codec<G2C_Country_ShopBuy>;
template struct Codec<C2G_Country_TargetInfo>;
template struct Codec<G2C_Country_TargetInfo>;
template struct Codec<C2G_Country_TargetGet>;
template struct Codec<G2C_Country_TargetGet>;
template struct Codec<C2G_Country_MeritBoxGet>;
template struct Codec<G2C_Country_MeritBoxGet>;
