#pragma once
// The boss of the player's clan. Its battle begins and ends as others do: see BattleEntry and BattleResult.

namespace GameMsgHandler {

void SendRequestBossInfo();
void SendStartChallenge();  // the leader opens it
void SendRequseBossTop();
void SendMansionBossToBattle();

}  // namespace GameMsgHandler
