#pragma once
// The contest for county cities, in which the server finds opponents for the player. Requests that report the results of battles
// are in BattleResult.h.
#include "engine/real_time.h"
#include "net/Sender.h"
#include "protocol/world/Metro.h"

namespace GameMsgHandler {

inline const Sender<C2G_Metro_Info> RequestCountyAttackInfo{"RequestCountyAttackInfo"};
void SendMetro_Rankdetail();  // requests the ranking for the city that is selected on the world map
inline const Sender<C2G_Metro_Matching> SendMetro_Matching{"SendMetro_Matching", forgetSleep};
inline const Sender<C2G_Metro_MatchingCancel> SendMetro_MatchingCancel{"SendMetro_MatchingCancel"};

}  // namespace GameMsgHandler
