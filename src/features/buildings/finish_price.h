#pragma once
// Calculates the prices for finishing a job now. The client only displays them; the server calculates and charges them itself.
#include "rules/prices.h"

using rules::Resources;

rules::TimePrices timePrices();                            // price rules that apply to this player
int GetFreeTime();                                         // construction is free if at most this many minutes remain
int GetTimeCostIngot(float minutes);                       // price in ingots to skip this time
int FreeNumberOfGoldPiecesNeed(float minutes);             // price in gold to skip this time
int GetConsumeCost(const Resources& need);                 // price in ingots of the resources that the player lacks
int CalculateTheWing(int minutes, const Resources& need);  // price in gold to recruit soldiers now
