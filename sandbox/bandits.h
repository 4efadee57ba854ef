#pragma once
// The bandits around a player's city.
#include "Player.h"
#include "protocol/economy/Help.h"
#include "protocol/world/Bandits.h"

namespace bandits {

CLS_BanditsInfo& around(Player& player);  // settles finished fights first
std::vector<CLS_MapEnemyInfo> fightsOf(Player& player);

}  // namespace bandits
