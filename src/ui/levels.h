#pragma once
// Functions that are shared by the screens of all kinds of levels: story, tower, arena, challenges.
#include <functional>
#include <string_view>
#include <vector>

#include "data/EGlobalId.h"
#include "protocol/battle/Pve.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"

namespace levels {

std::vector<CLS_AwardItem> awards(std::string_view text);  // parses a table column with awards; "0" means no award

void AddPower();  // opens a window in which the player can buy stamina for gold, up to a daily limit

// Opens the screen on which the player arranges his generals. `begin` must send the request for the battle; it runs when the
// server has confirmed the line-up. `reopen` runs after the battle, when the player is back in his own city. The callbacks must
// not use the calling screen, because the screen may be closed by then.
void goToBattle(ETeamType team, std::function<void()> begin, std::function<void()> reopen);

}  // namespace levels
