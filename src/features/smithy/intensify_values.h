#pragma once
// What enhancing does to a piece of equipment, value by value.
#include <array>

#include "protocol/economy/Equip.h"

struct IntensifyValue {
  const char* name;  // a text key
  double now, gain;  // the gain is that of the next level
};

inline std::array<IntensifyValue, 5> valuesOf(const CLS_EquipIntensifyInfo& info) {
  return {{{"Equip_info_attack", info.Atk, info.IntensityAtk},
           {"Equip_info_defence", info.Def, info.IntensityDef},
           {"Equip_info_soldier", double(info.Hp), double(info.IntensityHp)},
           {"Equip_info_clevers", info.Inte, info.IntensityInte},
           {"攻城", info.Break, info.IntensityBreak}}};
}

inline int levelOf(const CLS_EquipIntensifyInfo& info) {
  const bool highest = info.ListItemNeedInfo.empty();
  return highest ? info.IntensityId : info.IntensityId - 1;
}
