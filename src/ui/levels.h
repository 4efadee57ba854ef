#pragma once
// Functions that the screens of all kinds of levels share: story, tower, arena, challenges.
#include <functional>
#include <string_view>
#include <vector>

#include "data/EGlobalId.h"
#include "protocol/battle/Pve.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"

namespace levels {

std::vector<CLS_AwardItem> awards(std::string_view text);  // reads a table column; "0" means none

void AddPower();  // offers stamina for gold, up to the daily limit

// Opens the line-up. `begin` sends the battle request after the server has confirmed the line-up. After the battle, `reopen` runs
// when the player is back in his fief. The callbacks must not use the calling screen, because the screen may be closed by then.
void goToBattle(ETeamType team, std::function<void()> begin, std::function<void()> reopen);

}  // namespace levels
