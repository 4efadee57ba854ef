#pragma once
// What runs above the cities of all who are in the game.
#include <string>

#include "Player.h"

void congratulate(const Player& lord, const std::string& achievement);
