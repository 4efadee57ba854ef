#pragma once
// The banquet hall, where cards are drawn.
#include "data/account.h"
#include "protocol/core/ItemRecords.h"

struct ConfigDraw;

struct TheBanquetHallDataPro {
  static TheBanquetHallDataPro& Instance() { return account<TheBanquetHallDataPro>(); }

  std::int32_t DrawScore = 0;
  std::vector<std::int32_t> ListDrawFlag;     // the boxes that it opened and that were taken
  std::vector<CLS_AwardItem> ListAward;       // of the last draw
  std::vector<CLS_AwardItem> ListAward1;      // of the last box
  const ConfigDraw* Curcofnigdata = nullptr;  // the pool that shows when the hall is opened again
};
