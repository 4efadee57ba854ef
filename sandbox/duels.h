#pragma once
// Battles between two players. The fight server forwards messages between their clients.
#include "Player.h"
#include "protocol/battle/Pve.h"
#include "protocol/world/WorldRecords.h"

namespace duels {

CLS_BattleInfo begin(Player& attacker, Player& defender, ETeamType lineUp, EBattleType type);  // the caller notifies both players
// Ends the player's match. Returns the opponent, or null if the match is already over. Refuses the request if no match exists.
Player* end(Player& player);
// Ends the match for the opponent, too. If he has already begun another match, only mails him the result and returns false.
bool endForOpponent(Player& opponent, Player& player, bool hasWon);

// Handles a player's report of a battle and returns the battle's result. Both players send a report, but only the first one
// counts: `settle(opponent)` calculates the result from it. The second player gets the same result.
template <class Settle, class Result = std::invoke_result_t<Settle, Player&>>
Result report(Player& player, Settle settle) {
  if (auto* opponent = end(player)) {
    const auto& result = player.of<Result>() = settle(*opponent);
    opponent->tellChanges();
    if (endForOpponent(*opponent, player, result.DictBattleResult.get(opponent->id())))
      opponent->tell(opponent->of<Result>() = result);
  }
  return player.of<Result>();
}

}  // namespace duels
