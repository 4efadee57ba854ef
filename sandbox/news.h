#pragma once
// Announces an achievement to all online players, in a text that moves across the screen.
#include <string>

#include "Player.h"

void congratulate(const Player& lord, const std::string& achievement);
