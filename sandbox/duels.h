#pragma once
// Two players who fight each other through the fight server.
#include "Player.h"
#include "protocol/battle/Pve.h"
#include "protocol/world/WorldRecords.h"

namespace duels {

CLS_BattleInfo begin(Player& attacker, Player& defender, ETeamType lineUp, EBattleType type);  // both are still to be told
Player* end(Player& player);  // answers his opponent; none where the match is over already. Refuses without one.
bool isIn(Player& opponent, Player& player, bool hasWon);  // that match, which is over. Who doesn't hear of it gets a letter

// Both report the battle, and the first report counts: `settle` is given the opponent, and what it answers stands for both until
// they begin another match.
template <class Settle, class Result = std::invoke_result_t<Settle, Player&>>
Result report(Player& player, Settle settle) {
  if (auto* opponent = end(player)) {
    const auto& result = player.of<Result>() = settle(*opponent);
    opponent->tellChanges();
    if (isIn(*opponent, player, result.DictBattleResult.get(opponent->id()))) opponent->tell(opponent->of<Result>() = result);
  }
  return player.of<Result>();
}

}  // namespace duels
