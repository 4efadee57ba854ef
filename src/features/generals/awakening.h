#pragma once
// Awakening of a general: three paths with six steps each.
#include <array>
#include <cstdint>
#include <string>

struct CLS_TrainInfo {
  struct Way {
    std::string Desc, Name, Icon, Cost;
    float Grow = 0;
  };
  std::int32_t Level = 0;
  std::int32_t Type = 0;    // path that a row shows: 1 attack, 2 defence, 3 strategy
  std::array<Way, 3> ways;  // attack, defence, strategy
  std::int32_t Aarmy = 0;

  Way shown() const { return Type >= 1 && Type <= int(ways.size()) ? ways[std::size_t(Type - 1)] : Way{}; }
};

// Returns the texts, icons and growth for a level of the awakening. For level 0, the texts and icons are those of the first step,
// but the growth is that of level 0. After the last step, only the descriptions are set.
CLS_TrainInfo GetWarriorWakeData(std::int32_t configId, int lv);
