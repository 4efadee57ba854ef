#pragma once
// Functions for the screens of the story, the tower, the arena and similar battles.
#include <functional>

#include "protocol/battle/Pve.h"
#include "protocol/core/PlayerRecords.h"

namespace levels {

void AddPower();  // opens a window in which the player can buy stamina for gold, up to a daily limit

// Opens the screen on which the player arranges his generals. When the server has accepted the line-up, `begin` runs and must
// request the battle. After the battle, `reopen` runs in the player's own city. The calling screen may be closed by then, so the
// callbacks must not use it.
void goToBattle(ETeamType team, std::function<void()> begin, std::function<void()> reopen);

}  // namespace levels
