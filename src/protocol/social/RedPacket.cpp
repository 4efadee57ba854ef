/*
 * Compiles the Codec members for the red envelope messages.
 */
#include "protocol/social/RedPacket.h"

#include "protocol/codec.h"

template struct Codec<C2G_Red_Packet_List>;
template struct Codec<G2C_Red_Packet_List>;
template struct Codec<C2G_Red_Packet_Info>;
template struct Codec<G2C_Red_Packet_Info>;
template struct Codec<C2G_Give_Red_Packet>;
template struct Codec<G2C_Give_Red_Packet>;
// This one has no C2G counterpart: its id 6206 lies between the pairs 6204/6205 and 6207/6208.
template struct Codec<G2C_Red_Packet_Receive>;
template struct Codec<C2G_Get_Red_Packet>;
template struct Codec<G2C_Get_Red_Packet>;
