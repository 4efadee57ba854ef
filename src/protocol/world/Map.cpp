/*
 * Explicitly instantiates Codec for the request and the reply that list cities.
 */
#include "protocol/world/Map.h"

#include "protocol/codec.h"

template struct Codec<C2G_Map_ListCity>;
template struct Codec<G2C_Map_ListCity>;
