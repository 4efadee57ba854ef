#pragma once
// What the screens of all kinds of levels do alike: the story, the tower, the arena, the challenges.
#include <functional>
#include <string_view>
#include <vector>

#include "data/EGlobalId.h"
#include "protocol/battle/Pve.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"

namespace levels {

std::vector<CLS_AwardItem> awards(std::string_view text);  // of a column in which "0" stands for none

void AddPower();  // offers stamina for gold, while the day's purchases last

// Opens the line-up. `begin` asks for the battle once the server has confirmed that; `reopen` runs when the player is back in
// his fief after it. The line-up takes the place of a full screen: neither may refer to the caller's.
void goToBattle(ETeamType team, std::function<void()> begin, std::function<void()> reopen);

}  // namespace levels
