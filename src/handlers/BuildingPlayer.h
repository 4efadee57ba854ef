#pragma once
// Requests for the buildings of the fief, which is the player's own city. The id in a request is the id of the building site.
#include "data/building_types.h"
#include "net/Sender.h"
#include "protocol/economy/BuildingPlayer.h"

namespace DispatcherName {
inline constexpr char UI_BuildFeifMsg_Event[] = "UI_BuildFeifMsg_Event";
inline constexpr char UI_PlayTheLoginAnimation[] = "UI_PlayTheLoginAnimation";
}  // namespace DispatcherName

namespace GameMsgHandler {

void SendMsgToSeverByBuildInfo(BuildSystemType state);  // requests the buildings if `state` is Fief, otherwise does nothing
inline const Sender<C2G_BuildingPlayer_Build> SendMsgToSeverByFiefBuildUpdate{"SendMsgToSeverByFiefBuildUpdate"};
// Starts an upgrade even if no builder is free. The caller must then complete it with Send_BuildingPlayer_SpeedupComplete().
void SendRequestQuicklyBuild(int place);
inline const Sender<C2G_BuildingPlayer_Harvest> SendMsgToSeverByFiefBuildRes{"SendMsgToSeverByFiefBuildRes"};
inline const Sender<C2G_BuildingPlayer_HarvestAll> SendFiefHarvestAll{"SendFiefHarvestAll"};

}  // namespace GameMsgHandler
