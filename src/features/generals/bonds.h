#pragma once
// Texts for bonds. A bond is a group of generals who get bonuses if the player has all of them.
#include <string>
#include <vector>

#include "protocol/core/WarriorRecords.h"

namespace ui {
class Text;
}

std::vector<CLS_WarriorCollect> bondsOf(const CLS_WarriorInfo& general);  // sorted by id
void showBondName(ui::Text& text, const CLS_WarriorCollect& bond);
std::string bondMembers(const CLS_WarriorCollect& bond);  // lists the bond's generals and highlights those that the player has
// Returns one line for each bonus, at most four. The lines are highlighted if the player has all generals of the bond.
std::vector<std::string> bondBonuses(const CLS_WarriorCollect& bond);
