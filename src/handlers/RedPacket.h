#pragma once
// The red envelopes of the clan.
#include "net/Sender.h"
#include "protocol/social/RedPacket.h"

namespace GameMsgHandler {

inline const Sender<C2G_Red_Packet_List> Send_C2G_Red_Packet_List{"Send_C2G_Red_Packet_List"};
inline const Sender<C2G_Red_Packet_Info> Send_C2G_Red_Packet_Info{"Send_C2G_Red_Packet_Info"};
inline const Sender<C2G_Give_Red_Packet> Send_C2G_Give_Red_Packet{"Send_C2G_Give_Red_Packet"};
inline const Sender<C2G_Get_Red_Packet> Send_C2G_Get_Red_Packet{"Send_C2G_Get_Red_Packet"};

}  // namespace GameMsgHandler
