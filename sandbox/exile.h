#pragma once
class Player;

void tellExile(Player& player);  // his place on the exile maps
