#pragma once
// Events: the list of open events, the tasks of the first seven days, and the compensation for wounded soldiers.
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
