#pragma once
// Settings of a player that testers have changed with commands (gm.cpp).
#include "Player.h"

struct Cheats {
  bool FreeFief{}, FreeCity{};  // buildings in the fief cost nothing, buildings in the city a single piece of ore
  bool TirelessGuards{};        // beaten guards of a camp return at once
  bool WinsOnMap{};             // the player's armies win every battle on the maps
  bool SwiftSkills{};
  bool NoHunt{};                                  // closes the treasure hunt
  std::int32_t HarmTaken = 100, HarmDealt = 100;  // damage in battles, in percent
};

void completeCapital(Player& player);  // raises all buildings in the capital of the player's clan to the highest level
