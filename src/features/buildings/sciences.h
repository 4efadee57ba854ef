#pragma once
// Requirements of the academy's sciences, and their values.
#include <functional>

#include "features/buildings/BuildResViewMgr.h"
#include "protocol/economy/BuildingRecords.h"

struct ConfigScience;

struct ScienceUpdateResInfo : BuildUpdateResInfo {
  std::function<void()> mBreakCall;  // opens the place where the player can meet the requirement. Null for the academy itself
};

const ConfigScience* scienceLevel(const CLS_ScienceInfo& science);  // table row for the science's current level
std::string scienceValue(const ConfigScience& level);               // "+12%"

std::vector<ScienceUpdateResInfo> GetScienceNeeds(const ConfigScience& level);  // requirements of the next level
bool CanLearn(const ConfigScience& level);
bool CheckIsScienceLearningMax();  // true if no more sciences can be researched at the same time at the player's VIP level
