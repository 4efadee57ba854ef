#pragma once
// The boss of the player's clan. BattleEntry.cpp and BattleResult.cpp handle the battle against the boss.

namespace GameMsgHandler {

void SendRequestBossInfo();
void SendStartChallenge();  // opens the boss for all members; only the clan's leader can do this
void SendRequseBossTop();
void SendMansionBossToBattle();

}  // namespace GameMsgHandler
