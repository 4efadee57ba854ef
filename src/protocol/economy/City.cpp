/*
 * Generates the Codec code for the messages about cities, their buildings and their shops. Records
 * such as CLS_CityBuildingInfo have no line of their own here, because they are only parts of
 * messages.
 */
#include "protocol/economy/City.h"

#include "protocol/codec.h"

template struct Codec<C2G_City_CityInfo>;
template struct Codec<G2C_City_CityInfo>;
template struct Codec<C2G_City_ListCity>;
template struct Codec<G2C_City_ListCity>;
template struct Codec<C2G_City_DepotInfo>;
template struct Codec<G2C_City_DepotInfo>;
template struct Codec<C2G_City_BuffInfo>;
template struct Codec<G2C_City_BuffInfo>;
template struct Codec<C2G_CityBuilding_List>;
template struct Codec<G2C_CityBuilding_List>;
template struct Codec<C2G_CityBuilding_Build>;
template struct Codec<G2C_CityBuilding_Build>;
template struct Codec<C2G_City_ShopInfo>;
template struct Codec<G2C_City_ShopInfo>;
template struct Codec<C2G_City_ShopBuy>;
template struct Codec<G2C_City_ShopBuy>;
