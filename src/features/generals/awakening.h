#pragma once
// A general awakens in six steps on each of three ways.
#include <array>
#include <cstdint>
#include <string>

struct CLS_TrainInfo {
  struct Way {
    std::string Desc, Name, Icon, Cost;
    float Grow = 0;
  };
  std::int32_t Level = 0;
  std::int32_t Type = 0;    // the way that a row shows: 1 attack, 2 defence, 3 strategy
  std::array<Way, 3> ways;  // in that order
  std::int32_t Aarmy = 0;

  Way shown() const { return Type >= 1 && Type <= int(ways.size()) ? ways[std::size_t(Type - 1)] : Way{}; }
};

// Level 0 looks like the first step, with growths of its own. Beyond the last step there are only the descriptions.
CLS_TrainInfo GetWarriorWakeData(std::int32_t configId, int lv);
