#pragma once
// Attributes of a piece of equipment, and how enhancing changes them.
#include <array>

#include "protocol/economy/Equip.h"

struct IntensifyValue {
  const char* name;  // text key
  double now, gain;  // `gain` is the change at the next level
  bool isWhole = false;
};

inline std::array<IntensifyValue, 5> valuesOf(const CLS_EquipIntensifyInfo& info) {
  return {{{"smith_intensify_attack", info.Atk, info.IntensityAtk},
           {"smith_intensify_defense", info.Def, info.IntensityDef},
           {"smith_intensify_Hp", double(info.Hp), double(info.IntensityHp), true},
           {"public_stats_name_103", info.Inte, info.IntensityInte},
           {"public_stats_name_104", info.Break, info.IntensityBreak}}};
}

inline int levelOf(const CLS_EquipIntensifyInfo& info) {
  const bool highest = info.ListItemNeedInfo.empty();
  return highest ? info.IntensityId : info.IntensityId - 1;
}
