#pragma once
// The clan boss, an enemy that all members of a clan can fight. BattleEntry.cpp and BattleResult.cpp handle these battles.

namespace GameMsgHandler {

void SendRequestBossInfo();
void SendStartChallenge();  // lets all members fight the boss; only the clan's leader can send this
void SendRequseBossTop();
void SendMansionBossToBattle();

}  // namespace GameMsgHandler
