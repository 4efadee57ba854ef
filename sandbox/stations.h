#pragma once
#include "Player.h"

void tellStations(Player& player);   // sends the client the player's progress in the story campaign
void regainStamina(Player& player);  // adds the stamina that the player has recovered since the last call
