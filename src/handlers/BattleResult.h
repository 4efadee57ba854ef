#pragma once
// Requests that report the result of a battle to the server, one for each type of battle. The answers open
// Page_BattleSettlement, which shows the result and the awards.
#include "net/Sender.h"
#include "protocol/activity/FirstActivity.h"
#include "protocol/battle/Arena.h"
#include "protocol/battle/Barbarian.h"
#include "protocol/battle/Challenge.h"
#include "protocol/battle/MansionBoss.h"
#include "protocol/battle/Tower.h"
#include "protocol/battle/Unmatched.h"
#include "protocol/world/Bank.h"
#include "protocol/world/Grab.h"
#include "protocol/world/King.h"
#include "protocol/world/Metro.h"
#include "protocol/world/Strategy.h"
#include "protocol/world/Theater.h"

namespace GameMsgHandler {

// Reports the result of a story battle. The player's stars depend on RemainTime (seconds left) and DeathNum (number of his
// defeated generals).
void Send_C2G_GameLevelStory_Balance(std::int64_t BattleKey, int State, float RemainTime, int DeathNum);

inline const Sender<C2G_Tower_BattleEnd> RequestTowerBattleEnd{"RequestTowerBattleEnd"};
inline const Sender<C2G_Challenge_BattleEnd> Send_C2G_Challenge_BattleEnd{"Send_C2G_Challenge_BattleEnd"};
inline const Sender<C2G_Barbarian_BattleEnd> Send_C2G_Barbarian_BattleEnd{"Send_C2G_Barbarian_BattleEnd"};
inline const Sender<C2G_Unmatched_BattleEnd> Send_C2G_Unmatched_BattleEnd{"Send_C2G_Unmatched_BattleEnd"};
inline const Sender<C2G_ArenaMatch_Balance> send_C2G_ArenaMatch_Balancee{"send_C2G_ArenaMatch_Balancee"};
inline const Sender<C2G_MansionBoss_Balance> SendMansionBossBalanceBattle{"SendMansionBossBalanceBattle"};
inline const Sender<C2G_FirstActivity_DispatchBalance> Send_DispatchBalance{"Send_DispatchBalance"};

// --- sieges, contests and other wars. Most of these requests also report how many soldiers each general has lost
inline const Sender<C2G_Strategy_AttackNpcBalance> SendNPCEndbattle{"SendNPCEndbattle"};
inline const Sender<C2G_Strategy_AttackWallBalance> SendCityWallEndbattle{"SendCityWallEndbattle"};
inline const Sender<C2G_Strategy_AttackPlayerBalance> SendPlayerEndbattle{"SendPlayerEndbattle"};
inline const Sender<C2G_Metro_AttackPlayerBalance> SendMetro_AttackPlayerBalance{"SendMetro_AttackPlayerBalance"};
inline const Sender<C2G_Metro_AttackNpcBalance> SendMetro_TownToNPC_AttackPlayerBalance{
    "SendMetro_TownToNPC_AttackPlayerBalance"};
inline const Sender<C2G_Grab_Fight> SendGrabEndbattle{"SendGrabEndbattle"};
inline const Sender<C2G_Bank_WarZoneBalance> SendBankWarZoneBalance{"SendBankWarZoneBalance"};
inline const Sender<C2G_Bank_RobberBalance> SendbankrobberBalance{"SendbankrobberBalance"};
inline const Sender<C2G_Theater_AttackPlayerBalance> SendLadder_LimitTimeBalance{"SendLadder_LimitTimeBalance"};
inline const Sender<C2G_King_PrelimEnd> SendRequestChallengeAwardInfo{"SendRequestChallengeAwardInfo"};
inline const Sender<C2G_King_MatchingBalance> SendRequestMatchingBalanceInfo{"SendRequestMatchingBalanceInfo"};

}  // namespace GameMsgHandler
