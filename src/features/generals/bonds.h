#pragma once
// Texts for bonds between generals.
#include <string>
#include <vector>

#include "protocol/core/WarriorRecords.h"

namespace ui {
class Text;
}

std::vector<CLS_WarriorCollect> bondsOf(const CLS_WarriorInfo& general);  // sorted by id
void showBondName(ui::Text& text, const CLS_WarriorCollect& bond);
std::string bondMembers(const CLS_WarriorCollect& bond);  // highlights the generals that the player has
// Returns at most four bonuses. They are highlighted if the player has all generals of the bond.
std::vector<std::string> bondBonuses(const CLS_WarriorCollect& bond);
