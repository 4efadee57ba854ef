#pragma once
// How generals learn from others, who are used up for it.
#include "protocol/core/WarriorRecords.h"

int levelLimit(int stars);
int materialExp(const CLS_WarriorInfo& material);              // what he gives
int materialCost(int stars, const CLS_WarriorInfo& material);  // the silver, by the stars of who learns
int levelWith(int stars, int level, int experience);           // that he reaches with so much in all
