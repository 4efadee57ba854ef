/*
 * Declares a sender for each request of the Jingzhou event. The senders only send; the answers are
 * handled in FirstActivity.cpp, which updates the event's state.
 */
#pragma once
// Requests for the Jingzhou event: its daily sign-in, battles and shop.
#include "net/Sender.h"
#include "protocol/activity/FirstActivity.h"

namespace GameMsgHandler {

inline const Sender<C2G_FirstActivity_Info> RequestJingZhouInfo{"RequestJingZhouInfo"};
inline const Sender<C2G_FirstActivity_SignDaily> RequestJingZhouDailySignAward{"RequestJingZhouDailySignAward"};
inline const Sender<C2G_FirstActivity_SignAward> RequestJingZhouDailySignGetBoxAward{"RequestJingZhouDailySignGetBoxAward"};
inline const Sender<C2G_FirstActivity_DispatchFirstAward> RequestJingZhouFirstPass{"RequestJingZhouFirstPass"};
// The Id set in this request is read again when the answer arrives, to update the right shop
// entry.
inline const Sender<C2G_FirstActivity_Buy> RequestJingZhouStoreBuy{"RequestJingZhouStoreBuy"};

// --- its levels
inline const Sender<C2G_FirstActivity_DispatchBattle> RequestJingZhouDispatchBattle{"RequestJingZhouDispatchBattle"};
// Its answer brings the awards that are then shown in a chest window.
inline const Sender<C2G_FirstActivity_DispatchAward> RequestActivityLevelReward{"RequestActivityLevelReward"};
inline const Sender<C2G_FirstActivity_DispatchBuyTimes> RequestJingZhouBuyChallengeTimes{"RequestJingZhouBuyChallengeTimes"};
// Its answer only refreshes the level screens.
inline const Sender<C2G_FirstActivity_DispatchBuyItem> RequestJingZhouBuyJingZhouToken{"RequestJingZhouBuyJingZhouToken"};

}  // namespace GameMsgHandler
