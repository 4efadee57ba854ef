#pragma once
// Prices for finishing jobs now. The server charges them; these functions only display them in advance.
#include "rules/prices.h"

using rules::Resources;

rules::TimePrices timePrices();                 // price rules that apply to this player
int GetFreeTime();                              // free minutes of the player's VIP level
int GetTimeCostIngot(float minutes);            // price in ingots
int FreeNumberOfGoldPiecesNeed(float minutes);  // price in gold
int GetConsumeCost(const Resources& need);      // price in ingots of the resources that the player is missing. 0 if he has enough
int CalculateTheWing(int minutes, const Resources& need);  // price in ingots to recruit soldiers now
