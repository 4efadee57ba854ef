#pragma once
// Which of the player's speed-up items together end a job.
#include <string>
#include <vector>

#include "protocol/core/ItemRecords.h"

struct SpeedUpProposal {
  std::vector<CLS_ShopGoodsInfo> items;  // Count is the number to use
  int seconds = 0;                       // that they save
};

int secondsSavedBy(std::int32_t item);  // 0: it isn't one
SpeedUpProposal CalculateTheRequiredItems(const std::vector<CLS_ShopGoodsInfo>& owned, int seconds);
std::string GetUsedTime(int seconds);  // in words, without the units of which there is none
