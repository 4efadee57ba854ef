/*
 * Generates the Codec code for the messages about the fief's buildings. The two messages without a
 * request, PushInfoSimple and NotifyBuilt, are instantiated like the others, because Codec is
 * chosen by message type alone.
 */
#include "protocol/economy/BuildingPlayer.h"

#include "protocol/codec.h"

template struct Codec<C2G_BuildingPlayer_List>;
template struct Codec<G2C_BuildingPlayer_List>;
template struct Codec<G2C_BuildingPlayer_PushInfoSimple>;
template struct Codec<C2G_BuildingPlayer_Harvest>;
template struct Codec<G2C_BuildingPlayer_Harvest>;
template struct Codec<C2G_BuildingPlayer_HarvestAll>;
template struct Codec<G2C_BuildingPlayer_HarvestAll>;
template struct Codec<C2G_BuildingPlayer_Build>;
template struct Codec<G2C_BuildingPlayer_Build>;
template struct Codec<G2C_BuildingPlayer_NotifyBuilt>;
template struct Codec<C2G_BuildingPlayer_SpeedupComplete>;
template struct Codec<G2C_BuildingPlayer_SpeedupComplete>;
