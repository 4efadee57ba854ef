#pragma once
// The server's rankings, and details about the players, generals and equipment in them.
#include "net/Sender.h"
#include "protocol/social/Top.h"

namespace DispatcherName {
inline constexpr char UI_G2C_Top_Toplist[] = "UI_G2C_Top_Toplist";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Top_TopVersion> RequestTopVersion{"RequestTopVersion"};
inline const Sender<C2G_Top_Toplist> RequestTopList{"RequestTopList"};
void RequestPlayerData(std::int64_t uid);
inline const Sender<C2G_Top_InfoWarrior> RequestWarriorInfo{"RequestWarriorInfo"};
inline const Sender<C2G_Top_InfoEquip> RequestEquipInfo{"RequestEquipInfo"};

}  // namespace GameMsgHandler
