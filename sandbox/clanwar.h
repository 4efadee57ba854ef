#pragma once
// The bosses and goddesses of clans.
#include "clans.h"

namespace clanwar {

bool bossWaitsFor(Player& player);                            // it is open, and he has fights left
void keepGoddess(Player& player);                             // a clan that runs itself has one before he looks at it
void captureGoddess(Player& player);                          // for testers: that of his clan
void cityFalls(World& world, Clan& clan, std::int32_t city);  // with it, the goddess who defends it
std::vector<std::int32_t> blessingsOf(Player& player);        // rows of ConfigOutsideBuff; none while she is a captive

}  // namespace clanwar
