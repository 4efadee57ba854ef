#pragma once
// Experience that a general gets from other generals, who are used up for it.
#include "protocol/core/WarriorRecords.h"

int levelLimit(int stars);
int materialExp(const CLS_WarriorInfo& material);              // experience that the material gives
int materialCost(int stars, const CLS_WarriorInfo& material);  // price in silver. `stars` are those of the learning general
int levelWith(int stars, int level, int experience);           // level that the general reaches with this total experience
