#pragma once
// Bonds between generals, in words.
#include <string>
#include <vector>

#include "protocol/core/WarriorRecords.h"

namespace ui {
class Text;
}

std::vector<CLS_WarriorCollect> bondsOf(const CLS_WarriorInfo& general);  // by their ids
void showBondName(ui::Text& text, const CLS_WarriorCollect& bond);
std::string bondMembers(const CLS_WarriorCollect& bond);               // who is owned stands out
std::vector<std::string> bondBonuses(const CLS_WarriorCollect& bond);  // four at most; they stand out once all are owned
