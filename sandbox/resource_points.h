#pragma once
// Resource points, where armies gather resources for some time.
#include "Player.h"
#include "protocol/economy/Help.h"

std::vector<CLS_ResourcesInfo> gatheringsOf(Player& player);
