#pragma once
// The bosses and goddesses of clans.
#include "clans.h"

namespace clanwar {

bool hasOpenBoss(Player& player);                            // true if a boss is open and the player has fights left
void ensureGoddess(Player& player);                          // chooses a goddess for a clan that the server plays
void captureGoddess(Player& player);                         // testers only: captures the goddess of the player's clan
void loseCity(World& world, Clan& clan, std::int32_t city);  // captures the goddess if she defends the city
std::vector<std::int32_t> blessingsOf(Player& player);       // ids in ConfigOutsideBuff; empty while the goddess is captured

}  // namespace clanwar
