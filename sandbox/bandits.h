#pragma once
// The bandits around a player's city, and the player's fights against them.
#include "Player.h"
#include "protocol/economy/Help.h"
#include "protocol/world/Bandits.h"

namespace bandits {

CLS_BanditsInfo& around(Player& player);  // returns the bandits' state; first ends fights whose time is over
std::vector<CLS_MapEnemyInfo> fightsOf(Player& player);

}  // namespace bandits
