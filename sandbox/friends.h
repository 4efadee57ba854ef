#pragma once
#include "Player.h"

bool isFriend(Player& player, const Player& other);  // true if `other` is in the player's list of friends
