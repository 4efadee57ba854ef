#pragma once
// The Jingzhou event.
#include "net/Sender.h"
#include "protocol/activity/FirstActivity.h"

namespace DispatcherName {

inline constexpr char UI_G2C_JingZhou_TotalInfo[] = "UI_G2C_JingZhou_TotalInfo";
inline constexpr char UI_G2C_JingZhou_Sign_AwardBox[] = "UI_G2C_JingZhou_Sign_AwardBox";
inline constexpr char UI_G2C_JingZhou_Sign_Sign[] = "UI_G2C_JingZhou_Sign_Sign";
inline constexpr char UI_G2C_JingZhou_Battle_FirstPass[] = "UI_G2C_JingZhou_Battle_FirstPass";
inline constexpr char UI_G2C_JingZhou_Store_Buy[] = "UI_G2C_JingZhou_Store_Buy";
inline constexpr char UI_G2C_JingZhou_Section_Box[] = "UI_G2C_JingZhou_Section_Box";
inline constexpr char UI_G2C_JingZhou_Section_ChallengeTimes[] = "UI_G2C_JingZhou_Section_ChallengeTimes";
inline constexpr char UI_G2C_JingZhou_Section_JingZhouToken[] = "UI_G2C_JingZhou_Section_JingZhouToken";

}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_FirstActivity_Info> RequestJingZhouInfo{"RequestJingZhouInfo"};
inline const Sender<C2G_FirstActivity_SignDaily> RequestJingZhouDailySignAward{"RequestJingZhouDailySignAward"};
inline const Sender<C2G_FirstActivity_SignAward> RequestJingZhouDailySignGetBoxAward{"RequestJingZhouDailySignGetBoxAward"};
inline const Sender<C2G_FirstActivity_DispatchFirstAward> RequestJingZhouFirstPass{"RequestJingZhouFirstPass"};
inline const Sender<C2G_FirstActivity_Buy> RequestJingZhouStoreBuy{"RequestJingZhouStoreBuy"};

// --- its levels
inline const Sender<C2G_FirstActivity_DispatchBattle> RequestJingZhouDispatchBattle{"RequestJingZhouDispatchBattle"};
inline const Sender<C2G_FirstActivity_DispatchAward> RequestActivityLevelReward{"RequestActivityLevelReward"};
inline const Sender<C2G_FirstActivity_DispatchBuyTimes> RequestJingZhouBuyChallengeTimes{"RequestJingZhouBuyChallengeTimes"};
inline const Sender<C2G_FirstActivity_DispatchBuyItem> RequestJingZhouBuyJingZhouToken{"RequestJingZhouBuyJingZhouToken"};

}  // namespace GameMsgHandler
