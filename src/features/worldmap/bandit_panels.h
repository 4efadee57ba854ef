#pragma once
// Functions that the screens and labels of the bandits share.
#include "protocol/world/Bandits.h"
#include "ui/Countdown.h"

namespace bandits {

std::string attempts();  // text such as "2/5": remaining attacks, free attacks per day
void buyAttempts();      // asks the player whether he wants to buy more attacks

// Shows how much longer the fight against the bandits will last. Before a fight, shows how long it can last.
void showFightTime(Countdown& clock, const CLS_BanditsArmyInfo& army);

}  // namespace bandits
