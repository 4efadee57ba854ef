#pragma once
// These functions create a GroupInfo (a general with his soldiers) from the server's data or from a row of ConfigMonster. They
// return null if ConfigWarrior doesn't contain the general.
#include "battle/control/BattleArmyData.h"
#include "protocol/core/WarriorRecords.h"

struct ConfigMonster;

namespace army_building {

std::unique_ptr<GroupInfo> general(const CLS_WarriorInfo& info, int position, Battle::ADCampType side, Battle::ControlType led);
std::unique_ptr<GroupInfo> monster(const ConfigMonster& row, int number, int position, int troops);

}  // namespace army_building
