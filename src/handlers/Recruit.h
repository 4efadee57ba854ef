#pragma once
// Recruiting soldiers. Requests identify a barracks by its building site in the fief.
#include "net/Sender.h"
#include "protocol/economy/Recruit.h"

namespace GameMsgHandler {

inline const Sender<C2G_Recruit_Info> SendRecruitInfo{"SendRecruitInfo"};
inline const Sender<C2G_Recruit_Start> SendRecruitStart{"SendRecruitStart"};

}  // namespace GameMsgHandler
