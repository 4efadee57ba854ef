#pragma once
// Calculates the displayed prices for finishing a job now. When the player pays, the server calculates the price itself.
#include "rules/prices.h"

using rules::Resources;

rules::TimePrices timePrices();                 // price rules that apply to this player
int GetFreeTime();                              // finishing construction is free if at most this many minutes remain
int GetTimeCostIngot(float minutes);            // price in ingots to skip this many minutes
int FreeNumberOfGoldPiecesNeed(float minutes);  // price in gold to skip this many minutes
int GetConsumeCost(const Resources& need);      // price in ingots of the resources that the player lacks
int CalculateTheWing(int minutes,
                     const Resources& need);  // price to recruit soldiers at once, including the resources that the player lacks
