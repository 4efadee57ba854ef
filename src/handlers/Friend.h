#pragma once
// Friends. Their screens send the requests themselves; this one serves them all.
#include "net/Sender.h"
#include "protocol/core/Info.h"

namespace DispatcherName {

inline constexpr char UI_G2C_Friend_List[] = "UI_G2C_Friend_List";
inline constexpr char UI_G2C_Friend_ListApply[] = "UI_G2C_Friend_ListApply";
inline constexpr char UI_G2C_Friend_ListRecommend[] = "UI_G2C_Friend_ListRecommend";
inline constexpr char UI_G2C_Friend_Apply[] = "UI_G2C_Friend_Apply";
inline constexpr char UI_G2C_Friend_Add[] = "UI_G2C_Friend_Add";
inline constexpr char UI_G2C_Friend_Remove[] = "UI_G2C_Friend_Remove";
inline constexpr char UI_G2C_Friend_Give[] = "UI_G2C_Friend_Give";
inline constexpr char UI_G2C_Friend_Receive[] = "UI_G2C_Friend_Receive";
inline constexpr char UI_G2C_Friend_FindInfo[] = "UI_G2C_Friend_FindInfo";
inline constexpr char UI_G2C_Friend_Screen[] = "UI_G2C_Friend_Screen";

}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Info_PlayerData> GetPlayerData{"GetPlayerData"};  // the card of any player

}  // namespace GameMsgHandler
