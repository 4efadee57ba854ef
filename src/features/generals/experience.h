#pragma once
// Computes the experience that a general gets when the player uses up other generals ("material") for him.
#include "protocol/core/WarriorRecords.h"

int levelLimit(int stars);  // highest level that a general with these stars can reach
int materialExp(const CLS_WarriorInfo& material);
// Returns the silver that it costs to use up `material`. `stars`: stars of the general who gets the experience.
int materialCost(int stars, const CLS_WarriorInfo& material);
int levelWith(int stars, int level, int experience);  // level that the general reaches with this total experience
