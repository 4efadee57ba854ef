#pragma once
// What players have done, as far as tasks count it. The numbers are those of the tables' TaskAction.
#include "Player.h"
#include "protocol/activity/Task.h"

enum class Deed {
  BuildingRaised = 1,
  StageWon = 2,
  GeneralDrawn = 3,
  SoldiersRecruited = 5,
  ResourcesCollected = 6,
  ScienceLearnt = 7,
  BanditsBeaten = 11,
  StaminaGiven = 12,
  ArenaFought = 13,
  ClanHelped = 14,
  TowerClimbed = 15,
  WareBought = 19,  // in the trading house
};

// `target`: the building, the stage.
void did(Player& player, Deed deed, std::int64_t count = 1, std::int32_t target = 0);

void livened(Player& player, std::int32_t points);  // towards the chests of the day and the week

std::string nextTask(Player& player);  // of his chapter, in words

// For testers: as if he had done what the task asks for; 0 for all of that kind. What he is or has doesn't change.
void achieve(Player& player, ETaskType type, std::int32_t id = 0);
