#pragma once
// Requests about the contest for the royal city. BattleEntry.h and BattleResult.h contain the requests for its battles.
#include "engine/real_time.h"
#include "net/Sender.h"
#include "protocol/world/King.h"

namespace DispatcherName {
inline constexpr char UI_G2C_KingdomBattle_MatchingCancel[] = "UI_G2C_KingdomBattle_MatchingCancel";
inline constexpr char UI_G2C_KingdomBattle_MatchingEnd[] = "UI_G2C_KingdomBattle_MatchingEnd";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_King_Info> SendRequestKingBattleTimeInfo{"SendRequestKingBattleTimeInfo"};
inline const Sender<C2G_King_InfoAcitvity> RequestKingdomBattleInfo{"RequestKingdomBattleInfo"};
void SendRequestDetailedRankInfo();
inline const Sender<C2G_King_BoxGet> SendRequestGetAwardInfo{"SendRequestGetAwardInfo"};
inline const Sender<C2G_King_MatchingJudge> SenRequestJudgeQualification{"SenRequestJudgeQualification"};
inline const Sender<C2G_King_Matching> SendRequestMatchInfo{"SendRequestMatchInfo", forgetSleep};
inline const Sender<C2G_King_MatchingCancel> SendRequestCancleMatchInfo{"SendRequestCancleMatchInfo"};

}  // namespace GameMsgHandler
