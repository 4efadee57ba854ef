#pragma once
// Awakening improves a general on three paths (attack, defence, strategy) with six steps each.
#include <array>
#include <cstdint>
#include <string>

struct CLS_TrainInfo {
  struct Way {
    std::string Desc, Name, Icon, Cost;
    float Grow = 0;
  };
  std::int32_t Level = 0;
  std::int32_t Type = 0;    // path that shown() returns: 1 attack, 2 defence, 3 strategy
  std::array<Way, 3> ways;  // attack, defence, strategy
  std::int32_t Aarmy = 0;

  Way shown() const { return Type >= 1 && Type <= int(ways.size()) ? ways[std::size_t(Type - 1)] : Way{}; }
};

// Returns the texts, icons, costs and attribute bonuses of step `lv`. If `lv` is 0, returns the bonuses that a general has before
// step 1, and the texts, icons and costs of step 1.
CLS_TrainInfo GetWarriorWakeData(std::int32_t configId, int lv);
