#pragma once
// The clan war for the treasure of the city Chang'an.
#include "Player.h"
#include "protocol/world/Bank.h"

struct ConfigBankActive;

// Returns the bonus for the clan war that the player has earned by victories over bandits. Null without victories.
const ConfigBankActive* warBonusOf(Player& player);

namespace changan {

// Only for testers: begins this phase of the clan war now. Clans with a real leader must still sign up.
void turnTo(World& world, EBankState phase);

}  // namespace changan
