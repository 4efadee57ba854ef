#pragma once
// Red envelopes: a player gives away ingots, and members of his clan grab shares of them.
#include "net/Sender.h"
#include "protocol/social/RedPacket.h"

namespace DispatcherName {
inline constexpr char UI_Get_Red_Packet[] = "UI_Get_Red_Packet";
inline constexpr char UI_Red_Packet_Info[] = "UI_Red_Packet_Info";
inline constexpr char UI_Red_Packet_Receive[] = "UI_Red_Packet_Receive";
inline constexpr char UI_RefreshRedEnvelopePack[] = "UI_RefreshRedEnvelopePack";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Red_Packet_List> Send_C2G_Red_Packet_List{"Send_C2G_Red_Packet_List"};
inline const Sender<C2G_Red_Packet_Info> Send_C2G_Red_Packet_Info{"Send_C2G_Red_Packet_Info"};
inline const Sender<C2G_Give_Red_Packet> Send_C2G_Give_Red_Packet{"Send_C2G_Give_Red_Packet"};
inline const Sender<C2G_Get_Red_Packet> Send_C2G_Get_Red_Packet{"Send_C2G_Get_Red_Packet"};

void updateRedEnvelopes();  // requests the list in the background

}  // namespace GameMsgHandler
