#pragma once
// The bosses that clans fight, and the goddess of each clan: a member who gives all members bonuses, unless an enemy has captured
// her.
#include "clans.h"

namespace clanwar {

bool hasOpenBoss(Player& player);                            // true if the player can fight the clan's boss now
void ensureGoddess(Player& player);                          // if a simulated player leads the clan, makes sure it has a goddess
void captureGoddess(Player& player);                         // testers only: captures the goddess of the player's clan
void loseCity(World& world, Clan& clan, std::int32_t city);  // if the clan's goddess is in the lost city, she is captured
std::vector<std::int32_t> blessingsOf(Player& player);       // bonuses from the goddess, as ids in ConfigOutsideBuff

}  // namespace clanwar
