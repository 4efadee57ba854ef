#pragma once
// The clan war for the treasure of Chang'an.
#include "Player.h"
#include "protocol/world/Bank.h"

struct ConfigBankActive;

// Returns the bonus in the war zones that a lord has earned by victories over bandits; null without victories.
const ConfigBankActive* warmUpOf(Player& player);

namespace changan {

void turnTo(World& world, EBankState phase);  // testers only: skips to a phase; clans led by players must still sign up

}  // namespace changan
