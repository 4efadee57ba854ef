#pragma once
// Selects speed-up items for a job. If the player has enough of them, they finish the job.
#include <string>
#include <vector>

#include "protocol/core/ItemRecords.h"

struct SpeedUpProposal {
  std::vector<CLS_ShopGoodsInfo> items;  // items to use; `Count` says how many of each
  int seconds = 0;                       // time that the items save
};

int secondsSavedBy(std::int32_t item);  // 0 if the item isn't a speed-up item
SpeedUpProposal CalculateTheRequiredItems(const std::vector<CLS_ShopGoodsInfo>& owned, int seconds);
std::string GetUsedTime(int seconds);  // time in words. Units with the value 0 are left out
