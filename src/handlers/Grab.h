#pragma once
// Resource points. Their battles: BattleEntry.h and BattleResult.h.
#include "net/Sender.h"
#include "protocol/world/Grab.h"

namespace DispatcherName {

inline constexpr char UI_G2C_Grab_List[] = "UI_G2C_Grab_List";
inline constexpr char UI_G2C_Grab_Info[] = "UI_G2C_Grab_Info";
inline constexpr char UI_G2C_Grab_Mine[] = "UI_G2C_Grab_Mine";
inline constexpr char UI_G2C_Grab_Buy[] = "UI_G2C_Grab_Buy";
inline constexpr char UI_G2C_Grab_GiveUp[] = "UI_G2C_Grab_GiveUp";

}  // namespace DispatcherName

namespace GameMsgHandler {

void GetCollectList();  // of the chosen state and kind
inline const Sender<C2G_Grab_Mine> GetMyCollect{"GetMyCollect"};
void SendGrabBattle();  // for the chosen point

}  // namespace GameMsgHandler
