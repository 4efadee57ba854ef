#pragma once
// Resource points, which armies hold for a time.
#include "Player.h"
#include "protocol/economy/Help.h"

std::vector<CLS_ResourcesInfo> gatheringsOf(Player& player);
