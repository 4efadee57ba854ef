#pragma once
// Simulates a full server, on which the other lords cause messages all the time. A source file registers its kinds of messages:
//
//   const Crowd walls("walls", 1, [](Player& player, int count) { player.tell(G2C_Strategy_NotifyRefreshWallHp{...}); });
//
// CROWD=all sends all kinds to each player, CROWD=walls,letters only these. CROWD_PAUSE=500 changes the milliseconds between two
// rounds from 100 to 500.
#include <string_view>
#include <vector>

#include "Player.h"

struct Crowd {
  using Call = void (*)(Player& player, int count);  // `count` grows with each round in which the messages are sent

  std::string_view kind;
  int rounds;  // the messages are sent once in so many rounds
  Call call;

  Crowd(std::string_view kind, int rounds, Call call);
  static const std::vector<Crowd>& chosen();  // the kinds that CROWD chooses
  static bool isChosen(std::string_view kind);
};

// Returns another entry for each count. The list mustn't be empty.
template <class Entries>
auto& entryFor(int count, Entries&& entries) {
  return entries[std::size_t(count) % entries.size()];
}
