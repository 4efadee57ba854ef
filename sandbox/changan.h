#pragma once
// The treasure of Chang'an.
#include "Player.h"
#include "protocol/world/Bank.h"

struct ConfigBankActive;

// What his victories over the bandits bring a lord in the war zones. None: he has won none.
const ConfigBankActive* warmUpOf(Player& player);

namespace changan {

void turnTo(World& world, EBankState phase);  // as the neighbours' clans see it

}  // namespace changan
