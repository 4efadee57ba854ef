#pragma once
// What testers have changed for a player by their commands, see gm.cpp.
#include "Player.h"

struct Cheats {
  bool FreeFief{}, FreeCity{};  // buildings cost nothing
  bool TirelessGuards{};        // the beaten ones of camps are back at once
  bool WinsOnMap{};             // against whomever his armies meet there
  bool SwiftSkills{};
  bool NoHunt{};                                  // for treasures
  std::int32_t HarmTaken = 100, HarmDealt = 100;  // in battles, percent
};

void completeCapital(Player& player);  // of his clan: all of its buildings
