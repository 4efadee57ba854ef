#pragma once
// What the academy's sciences need, and how long they take.
#include "features/buildings/BuildResViewMgr.h"
#include "protocol/economy/BuildingRecords.h"

struct ConfigScience;

const ConfigScience* scienceLevel(const CLS_ScienceInfo& science);  // its row at its present level
std::string scienceValue(const ConfigScience& level);               // "+12%"

std::vector<BuildUpdateResInfo> GetScienceNeeds(const ConfigScience& level);  // to research the next one
bool CanLearn(const ConfigScience& level);
bool CheckIsScienceLearningMax();  // as many as the player's VIP level allows are being researched
int researchSeconds(const ConfigScience& level);
