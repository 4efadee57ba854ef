#pragma once
#include "Player.h"

void tellStations(Player& player);  // how far he has come in the story
