#pragma once
// The game's season: its four periods, its rankings, and the player's awards.
#include "net/Sender.h"
#include "protocol/world/Season.h"

namespace DispatcherName {
inline constexpr char UI_G2C_Season_Notify[] = "UI_G2C_Season_Notify";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Season_Info> RequestSeasonActivityInfo{"RequestSeasonActivityInfo"};
inline const Sender<C2G_Season_Top> RequestSeasonActivityRankInfo{"RequestSeasonActivityRankInfo"};
inline const Sender<C2G_Season_GetAward> RequestSeasonActivityGetAward{"RequestSeasonActivityGetAward"};

}  // namespace GameMsgHandler
