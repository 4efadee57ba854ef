#pragma once
// The treasure of Chang'an.
#include "Player.h"

struct ConfigBankActive;

// What his victories over the bandits bring a lord in the war zones. None: he has won none.
const ConfigBankActive* warmUpOf(Player& player);
