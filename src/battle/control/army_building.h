#pragma once
// Creates groups of an army from the server's data of a general, or from the table of monsters. Returns null if the tables
// don't contain the general.
#include "battle/control/BattleArmyData.h"
#include "protocol/core/WarriorRecords.h"

struct ConfigMonster;

namespace army_building {

std::unique_ptr<GroupInfo> general(const CLS_WarriorInfo& info, int position, Battle::ADCampType side, Battle::ControlType led);
std::unique_ptr<GroupInfo> monster(const ConfigMonster& row, int number, int position, int troops);

}  // namespace army_building
