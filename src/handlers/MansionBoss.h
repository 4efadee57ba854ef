#pragma once
// The clan boss, an enemy that all members of a clan can fight. BattleEntry.cpp and BattleResult.cpp handle these battles.

namespace GameMsgHandler {

void SendRequestBossInfo();
void SendStartChallenge();  // opens the fight against the boss for all members; only the clan's leader may send this
void SendRequseBossTop();
void SendMansionBossToBattle();

}  // namespace GameMsgHandler
