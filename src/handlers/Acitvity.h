#pragma once
// Requests for limited-time events: the list of events, the tasks of a player's first seven days, and the compensation
// for wounded soldiers.
#include "net/Sender.h"
#include "protocol/activity/Acitvity.h"

namespace GameMsgHandler {

inline const Sender<C2G_Acitvity_List> Send_Acitvity_List{"Send_Acitvity_List"};

inline const Sender<C2G_Acitvity_7Day> SendActivity7Day{"SendActivity7Day"};
inline const Sender<C2G_Acitvity_7DayGet> SendActivty7DayGet{"SendActivty7DayGet"};

inline const Sender<C2G_Acitvity_WoundedInfo> RequestWoundedInfo{"RequestWoundedInfo"};
inline const Sender<C2G_Acitvity_WoundedDailyGet> RequestGetWoundedAward{"RequestGetWoundedAward"};
inline const Sender<C2G_Acitvity_WoundedTotalGet> RequestGetWoundedTotalAward{"RequestGetWoundedTotalAward"};

}  // namespace GameMsgHandler
