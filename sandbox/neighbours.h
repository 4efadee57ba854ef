#pragma once
// Lords who live in the world without anyone playing them: to be ranked with, befriended and traded with.
#include "World.h"

std::vector<Player*> neighbours(World& world);       // made when first asked for
bool isPlayed(const Player& player);                 // isn't one of them
std::string neighbourName(std::string_view chatId);  // "" for others
CLS_PlayerData cardOf(const Player& player);         // what others see of a player
