#pragma once
// The contest for a county city. The results of its battles: BattleResult.h.
#include "net/Sender.h"
#include "protocol/world/Metro.h"

namespace DispatcherName {

inline constexpr char UI_PVP_ReceiveMetro_Matching[] = "UI_PVP_ReceiveMetro_Matching";
inline constexpr char UI_PVP_Receive_Metro_NotifyMatchingEnd[] = "UI_PVP_Receive_Metro_NotifyMatchingEnd";
inline constexpr char UI_PVP_Receive_Metro_NotifyMatchingMetro[] = "UI_PVP_Receive_Metro_NotifyMatchingMetro";
inline constexpr char UI_PVP_Receive_Metro_MatchingCancel[] = "UI_PVP_Receive_Metro_MatchingCancel";
inline constexpr char UI_PVP_ReceiveMetro_RankDetail[] = "UI_PVP_ReceiveMetro_RankDetail";
inline constexpr char UI_PVP_Receive_Metro_NotifymatchingNpc[] = "UI_PVP_Receive_Metro_NotifymatchingNpc";
inline constexpr char UI_G2C_SpecialActivity_CountyAttack[] = "UI_G2C_SpecialActivity_CountyAttack";

}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Metro_Info> RequestCountyAttackInfo{"RequestCountyAttackInfo"};
void SendMetro_Rankdetail();  // of the city that is selected on the world map
inline const Sender<C2G_Metro_Matching> SendMetro_Matching{"SendMetro_Matching"};
inline const Sender<C2G_Metro_MatchingCancel> SendMetro_MatchingCancel{"SendMetro_MatchingCancel"};

}  // namespace GameMsgHandler
