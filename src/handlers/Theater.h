#pragma once
// The drill hall, where players fight each other for practice or for points in a ranking. The request that reports the result of
// a battle is in BattleResult.h.
#include "engine/real_time.h"
#include "net/Sender.h"
#include "protocol/world/Theater.h"

namespace DispatcherName {
inline constexpr char UI_G2C_Theater_Matching[] = "UI_G2C_Theater_Matching";
inline constexpr char UI_G2C_Theater_NotifyMatchingEnd[] = "UI_G2C_Theater_NotifyMatchingEnd";
inline constexpr char UI_G2C_Theater_MatchingCancel[] = "UI_G2C_Theater_MatchingCancel";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Theater_Info> Send_C2G_Theater_Info{"Send_C2G_Theater_Info"};
inline const Sender<C2G_Theater_Report> Send_C2G_Theater_Report{"Send_C2G_Theater_Report"};
inline const Sender<C2G_Theater_Top> Send_C2G_Theater_Top{"Send_C2G_Theater_Top"};
inline const Sender<C2G_Theater_Matching> Send_C2G_Theater_Matching{"Send_C2G_Theater_Matching", forgetSleep};
inline const Sender<C2G_Theater_MatchingCancel> Send_C2G_Theater_MatchingCancel{"Send_C2G_Theater_MatchingCancel"};
inline const Sender<C2G_Theater_GetBox> Send_C2G_Theater_GetBox{"Send_C2G_Theater_GetBox"};

}  // namespace GameMsgHandler
