#pragma once
// What it costs to have at once what takes time and resources. The server charges; this tells the player before.
#include "rules/prices.h"

using rules::Resources;

rules::TimePrices timePrices();                            // for this lord
int GetFreeTime();                                         // minutes that the player's VIP level gives for nothing
int GetTimeCostIngot(float minutes);                       // in ingots
int FreeNumberOfGoldPiecesNeed(float minutes);             // the same in gold
int GetConsumeCost(const Resources& need);                 // ingots for what the player lacks of them; 0: he has enough
int CalculateTheWing(int minutes, const Resources& need);  // soldiers at once: their time and what he lacks for them
