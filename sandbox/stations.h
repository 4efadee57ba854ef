#pragma once
#include "Player.h"

void tellStations(Player& player);   // sends his progress in the story
void regainStamina(Player& player);  // adds the stamina of the time that has passed
