#pragma once
// Battles between two players, who are connected by the fight server.
#include "Player.h"
#include "protocol/battle/Pve.h"
#include "protocol/world/WorldRecords.h"

namespace duels {

CLS_BattleInfo begin(Player& attacker, Player& defender, ETeamType lineUp, EBattleType type);  // the caller notifies both players
// Ends the player's match. Returns the opponent, or null if the match is already over. Refuses if there was no match.
Player* end(Player& player);
// Ends the match for the opponent, too. Returns false if the opponent has already begun another match. He then gets the result
// by mail.
bool isIn(Player& opponent, Player& player, bool hasWon);

// Handles a player's report of a battle. Both players send one, and the first counts: `settle(opponent)` calculates the result,
// which is stored for both until they begin another match. The second report returns the stored result.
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
