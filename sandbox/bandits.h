#pragma once
// The bandits around a player's city.
#include "Player.h"
#include "protocol/economy/Help.h"
#include "protocol/world/Bandits.h"

namespace bandits {

CLS_BanditsInfo& around(Player& player);  // returns the bandits' state, after settling finished fights
std::vector<CLS_MapEnemyInfo> fightsOf(Player& player);

}  // namespace bandits
