#pragma once
#include "Player.h"

void tellStations(Player& player);   // how far he has come in the story
void regainStamina(Player& player);  // adds the points of the time that has passed
