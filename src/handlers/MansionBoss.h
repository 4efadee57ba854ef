#pragma once
// The boss of the player's clan. The answers about the battle against it are handled in BattleEntry.cpp and BattleResult.cpp.

namespace GameMsgHandler {

void SendRequestBossInfo();
void SendStartChallenge();  // opens the boss for all members; only the clan's leader can do this
void SendRequseBossTop();
void SendMansionBossToBattle();

}  // namespace GameMsgHandler
