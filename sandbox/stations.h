#pragma once
#include "Player.h"

void tellStations(Player& player);   // sends his progress in the story
void regainStamina(Player& player);  // adds the stamina that he has recovered since the last call
