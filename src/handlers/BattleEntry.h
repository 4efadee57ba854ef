#pragma once
// Requests before and during a battle: saving and confirming the player's line-up, starting the battle, and using items.
#include "net/Sender.h"
#include "protocol/battle/Barbarian.h"
#include "protocol/battle/Challenge.h"
#include "protocol/battle/Pve.h"
#include "protocol/battle/Station.h"
#include "protocol/battle/Tower.h"
#include "protocol/battle/Unmatched.h"
#include "protocol/world/Bank.h"
#include "protocol/world/King.h"

namespace DispatcherName {
inline constexpr char PreBattleData_Pve_GoBattle[] = "PreBattleData_Pve_GoBattle";
}  // namespace DispatcherName

namespace GameMsgHandler {

// --- the line-up
inline const Sender<C2G_Pve_ArmyInfo> SendRequset_C2G_Pve_ArmyInfo{"SendRequset_C2G_Pve_ArmyInfo"};
void SendRequset_C2G_Pve_ArmyChange(ETeamType type, const OrderedMap<std::int32_t, std::int64_t>& dictWarrior);
void SendRequset_C2G_Pve_GoBattle(ETeamType type);
inline const Sender<C2G_Pve_SupplyInfo> SendRequset_C2G_Supply_SupplyInfo{"SendRequset_C2G_Supply_SupplyInfo"};
inline const Sender<C2G_Pve_Supply> SendRequset_C2G_Supply_SupplyAuto{"SendRequset_C2G_Supply_SupplyAuto"};

// --- starting a battle; send these requests after the server has confirmed the line-up
inline const Sender<C2G_Station_Battle> Send_C2G_GameLevelStory_Battle{"Send_C2G_GameLevelStory_Battle"};
inline const Sender<C2G_Tower_Battle> RequestTowerBattle{"RequestTowerBattle"};
inline const Sender<C2G_Challenge_Battle> Send_C2G_Challenge_Battle{"Send_C2G_Challenge_Battle"};
inline const Sender<C2G_Barbarian_Battle> Send_C2G_Barbarian_Battle{"Send_C2G_Barbarian_Battle"};
inline const Sender<C2G_Unmatched_Battle> Send_C2G_Unmatched_Battle{"Send_C2G_Unmatched_Battle"};
inline const Sender<C2G_Bank_WarZoneFight> SendBankWarZoneFight{"SendBankWarZoneFight"};
inline const Sender<C2G_Bank_RobberFight> SendBankRobberFight{"SendBankRobberFight"};
inline const Sender<C2G_King_Prelim> SendRequestChallengeInfo{"SendRequestChallengeInfo"};

// --- during the battle
void Send_C2G_Usesilkbag(int id, int combatType);  // uses an item in the battle; its buff starts when the server answers

}  // namespace GameMsgHandler
