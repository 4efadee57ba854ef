#pragma once
// What a title gives to all generals.
#include "data/tables/lord.h"

struct NobilityBonus {
  const char* name;  // a text key
  double ConfigNobility::*value;
};
inline constexpr NobilityBonus nobilityBonuses[]{{"Equip_info_attack", &ConfigNobility::Atk},
                                                 {"Equip_info_defence", &ConfigNobility::Def},
                                                 {"Equip_info_clevers", &ConfigNobility::Inte},
                                                 {"Equip_info_soldier", &ConfigNobility::Army},
                                                 {"攻城", &ConfigNobility::Break}};
