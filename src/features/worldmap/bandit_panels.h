#pragma once
// What the screens and plates of the bandits show and do alike.
#include "protocol/world/Bandits.h"
#include "ui/Countdown.h"

namespace bandits {

std::string attempts();  // left, of those of a day
void buyAttempts();      // asks first

// What is left of the fight against them; while there is none, how long one may take.
void countFight(Countdown& clock, const CLS_BanditsArmyInfo& army);

}  // namespace bandits
