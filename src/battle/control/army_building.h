#pragma once
// Groups of an army, out of what the server tells of a general or the design data of a monster. None where the design data
// doesn't know them; that is logged.
#include "battle/control/BattleArmyData.h"
#include "protocol/core/WarriorRecords.h"

struct ConfigMonster;

namespace army_building {

std::unique_ptr<GroupInfo> general(const CLS_WarriorInfo& info, int position, Battle::ADCampType side, Battle::ControlType led);
std::unique_ptr<GroupInfo> monster(const ConfigMonster& row, int number, int position, int troops);

}  // namespace army_building
