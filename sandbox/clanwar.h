#pragma once
// The bosses that clans fight, and the goddess of each clan: a member who brings the clan bonuses.
#include "clans.h"

namespace clanwar {

bool hasOpenBoss(Player& player);                            // true if the player can fight the clan's boss now
void ensureGoddess(Player& player);                          // chooses a goddess if the clan's leader is simulated
void captureGoddess(Player& player);                         // testers only: captures the goddess of the player's clan
void loseCity(World& world, Clan& clan, std::int32_t city);  // captures the clan's goddess if she is in this city
std::vector<std::int32_t> blessingsOf(Player& player);       // bonuses from the goddess, as ids in ConfigOutsideBuff

}  // namespace clanwar
