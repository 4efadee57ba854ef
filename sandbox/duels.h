#pragma once
// Two players who fight each other through the fight server.
#include "Player.h"
#include "mails.h"
#include "protocol/battle/Pve.h"
#include "protocol/world/WorldRecords.h"

namespace duels {

CLS_BattleInfo begin(Player& attacker, Player& defender, ETeamType lineUp, EBattleType type);  // both are still to be told
bool isHere(Player& opponent);  // he is still in that match, or has just fought it
Player* end(Player& player);  // answers his opponent; none if that one has been first. Refuses without a battle.

// Both report the battle, and the first report counts: `settle` is given the opponent, and both are told what it answers.
template <class Settle, class Result = std::invoke_result_t<Settle, Player&>>
Result report(Player& player, Settle settle) {
  auto* opponent = end(player);
  if (!opponent) return player.of<Result>();
  const auto result = settle(*opponent);
  opponent->tellChanges();
  if (isHere(*opponent)) {
    opponent->of<Result>() = result;
    opponent->tell(result);
  } else {
    post(*opponent, {.MailInfo = {.Title = "对战结果"},                                 // the match's result
                     .Body = "你离开了与" + player.base.Name + "的对战，本场判负。"});  // he has left, and lost
  }
  return result;
}

}  // namespace duels
