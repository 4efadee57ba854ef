#pragma once
// Requirements and effects of the sciences that the academy researches.
#include <functional>

#include "features/buildings/BuildResViewMgr.h"
#include "protocol/economy/BuildingRecords.h"

struct ConfigScience;

struct ScienceUpdateResInfo : BuildUpdateResInfo {
  std::function<void()> mBreakCall;  // shows the player how to get what is missing; null if the requirement is an academy level
};

const ConfigScience* scienceLevel(const CLS_ScienceInfo& science);  // table row for the science's current level
std::string scienceValue(const ConfigScience& level);               // the science's effect as displayed, such as "+12%"

std::vector<ScienceUpdateResInfo> GetScienceNeeds(const ConfigScience& level);  // requirements of the next level
bool CanLearn(const ConfigScience& level);
bool CheckIsScienceLearningMax();  // true if the player already researches as many sciences as his VIP level allows
