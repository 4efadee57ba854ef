#pragma once
// What the academy's sciences need, and how long they take.
#include <functional>

#include "features/buildings/BuildResViewMgr.h"
#include "protocol/economy/BuildingRecords.h"

struct ConfigScience;

struct ScienceUpdateResInfo : BuildUpdateResInfo {
  std::function<void()> mBreakCall;  // leads to where it can be had; none: the academy itself
};

const ConfigScience* scienceLevel(const CLS_ScienceInfo& science);  // its row at its present level
std::string scienceValue(const ConfigScience& level);               // "+12%"

std::vector<ScienceUpdateResInfo> GetScienceNeeds(const ConfigScience& level);  // to research the next one
bool CanLearn(const ConfigScience& level);
bool CheckIsScienceLearningMax();  // as many as the player's VIP level allows are being researched
