#pragma once
// The boss of the player's clan. Its battle is started in BattleEntry and ends in BattleResult, like others.

namespace GameMsgHandler {

void SendRequestBossInfo();
void SendStartChallenge();  // only for the clan's leader
void SendRequseBossTop();
void SendMansionBossToBattle();

}  // namespace GameMsgHandler
