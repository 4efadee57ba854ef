#pragma once
// Speeding up construction, recruiting and research.
#include "net/Sender.h"
#include "protocol/economy/BuildingPlayer.h"
#include "protocol/economy/Recruit.h"
#include "protocol/economy/Science.h"
#include "protocol/economy/Speedup.h"

namespace DispatcherName {
inline constexpr char UI_G2C_Player_Speedup[] = "UI_G2C_Player_Speedup";
}  // namespace DispatcherName

namespace GameMsgHandler {

void Send_Player_SpeedupInfo(int id, ESpeedup type);  // the answer opens the speed-up screen
inline const Sender<C2G_Player_SpeedupBuy> Send_Player_SpeedupBuy{"Send_Player_SpeedupBuy"};
void Send_Player_Speedup(int id, const std::vector<CLS_ShopGoodsInfo>& items, ESpeedup type);

// --- finishing at once
inline const Sender<C2G_BuildingPlayer_SpeedupComplete> Send_BuildingPlayer_SpeedupComplete{
    "Send_BuildingPlayer_SpeedupComplete"};
void Send_Recruit_Speedup(int count, int id, int type, ESpeedupType eSpeedupType);
inline const Sender<C2G_Science_Fast> Send_Science_Fast{"Send_Science_Fast"};

// --- further senders of these requests; buildings by place, research by type
void SendMsgToSeverByFiefItemSpeed(int place, int itemId);
inline const Sender<C2G_Player_SpeedupInfo> SendFiefBuildFastInfo{"SendFiefBuildFastInfo"};
inline const Sender<C2G_BuildingPlayer_SpeedupComplete> SendMsgToSeverByFiefBuildFast{"SendMsgToSeverByFiefBuildFast"};
inline const Sender<C2G_Science_Fast> SendMsgToSeverByFiefScienceFast{"SendMsgToSeverByFiefScienceFast"};
inline const Sender<C2G_Recruit_Speedup> SendRecruitSpeedup{"SendRecruitSpeedup"};

}  // namespace GameMsgHandler
