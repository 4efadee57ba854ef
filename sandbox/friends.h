#pragma once
#include "World.h"

bool blocks(Player& lord, const Player& other);  // he wants to hear nothing of him
