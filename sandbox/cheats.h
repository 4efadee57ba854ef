#pragma once
// Cheats that testers have switched on for a player. The commands for them are in gm.cpp.
#include "Player.h"

struct Cheats {
  bool FreeFief{}, FreeCity{};  // upgrades are free in the player's own city, and cost one piece of ore in a clan's city
  bool TirelessGuards{};        // beaten guards of a city return when the player looks at its garrison
  bool WinsOnMap{};             // the player wins all attacks on exile maps, and against the bandits around his city
  bool SwiftSkills{};
  bool NoHunt{};                                  // closes the treasure hunt
  std::int32_t HarmTaken = 100, HarmDealt = 100;  // damage in battles, in percent
};

void completeCapital(Player& player);  // raises all buildings in the capital of the player's clan to the highest level
