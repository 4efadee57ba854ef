#pragma once
// Functions that the screens and labels of the bandits share.
#include "protocol/world/Bandits.h"
#include "ui/Countdown.h"

namespace bandits {

std::string attempts();  // remaining attempts and the daily maximum
void buyAttempts();      // asks for confirmation first

// Shows the remaining time of the fight against the army, or the maximum time if there is no fight.
void countFight(Countdown& clock, const CLS_BanditsArmyInfo& army);

}  // namespace bandits
