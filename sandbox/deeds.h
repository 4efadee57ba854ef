#pragma once
// Counts the players' actions for the tasks that require them. The values of Deed are those of TaskAction in the task tables.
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
  WareBought = 19,  // a purchase in the trading house
};

// Counts an action of the player. `target` is, for example, the ConfigStation::Id of a battle that he has won.
void did(Player& player, Deed deed, std::int64_t count = 1, std::int32_t target = 0);

void addActivity(Player& player, std::int32_t points);  // adds activity points for the daily and weekly chests

std::string nextTask(Player& player);  // text about the next task in the player's current series of tasks; empty: none

// Testers only: completes a task, as if the player had done the required actions. `id` 0: completes all tasks of this type. Has
// no effect on tasks that require something else, such as a level.
void achieve(Player& player, ETaskType type, std::int32_t id = 0);
