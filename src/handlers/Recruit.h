#pragma once
// Recruiting soldiers. Requests name a barracks by its place in the fief.
#include "net/Sender.h"
#include "protocol/economy/Recruit.h"

namespace DispatcherName {
inline constexpr char UI_G2C_Recruit_Info[] = "UI_G2C_Recruit_Info";
inline constexpr char UI_G2C_Recruit_Start[] = "G2C_Recruit_Start";
inline constexpr char UI_G2C_Recruit_NotifyComplete[] = "UI_G2C_Recruit_NotifyComplete";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Recruit_Info> SendRecruitInfo{"SendRecruitInfo"};
inline const Sender<C2G_Recruit_Start> SendRecruitStart{"SendRecruitStart"};

}  // namespace GameMsgHandler
