#pragma once
// The buildings of the fief. Requests identify a building by its place.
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
void SendRequestQuicklyBuild(int place);  // starts an upgrade; the caller then requests to finish it at once
inline const Sender<C2G_BuildingPlayer_Harvest> SendMsgToSeverByFiefBuildRes{"SendMsgToSeverByFiefBuildRes"};
inline const Sender<C2G_BuildingPlayer_HarvestAll> SendFiefHarvestAll{"SendFiefHarvestAll"};

}  // namespace GameMsgHandler
